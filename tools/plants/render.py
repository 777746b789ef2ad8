"""Renders one plant or scene: blender -b -P tools/plants/render.py -- <scene> <out.png> [percent] [samples]"""

import math
import os
import random
import sys

import bpy
from mathutils import Matrix, Vector

sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
import plants  # noqa: E402

name, out, percent, samples = (sys.argv[sys.argv.index('--') + 1:] + ['100', '160'])[:4]

bpy.ops.wm.read_factory_settings(use_empty=True)
scene = bpy.context.scene
scene.render.engine = 'CYCLES'
scene.cycles.samples = int(samples)
scene.cycles.use_adaptive_sampling = True
scene.cycles.adaptive_threshold = 0.02
scene.cycles.use_denoising = False
scene.cycles.max_bounces = 8
scene.cycles.transparent_max_bounces = 16
scene.cycles.sample_clamp_indirect = 4
scene.cycles.caustics_reflective = scene.cycles.caustics_refractive = False
scene.render.resolution_percentage = int(percent)
scene.view_settings.view_transform = 'Filmic'
scene.view_settings.look = 'Medium High Contrast'
scene.render.image_settings.file_format = 'PNG'
scene.render.filepath = os.path.abspath(out)


def sky(colour=(0.93, 0.97, 1.0), strength=0.55):
    scene.world = bpy.data.worlds.new('sky')
    scene.world.use_nodes = True
    background = scene.world.node_tree.nodes['Background']
    background.inputs[0].default_value = (*colour, 1)
    background.inputs[1].default_value = strength


def lamp(place, target, size, power, colour=(1, 0.95, 0.87)):
    light = bpy.data.lights.new('lamp', 'AREA')
    light.size, light.energy, light.color = size, power, colour
    made = bpy.data.objects.new('lamp', light)
    made.location = place
    made.rotation_euler = (Vector(target) - Vector(place)).to_track_quat('-Z', 'Y').to_euler()
    scene.collection.objects.link(made)


def sun(direction, strength, angle=0.03, colour=(1, 0.88, 0.70)):
    light = bpy.data.lights.new('sun', 'SUN')
    light.energy, light.angle, light.color = strength, angle, colour
    made = bpy.data.objects.new('sun', light)
    made.rotation_euler = Vector(direction).to_track_quat('-Z', 'Y').to_euler()
    scene.collection.objects.link(made)


def camera(place, target, lens, width, height, blur=None, shift=0.0):
    lensed = bpy.data.cameras.new('camera')
    lensed.lens, lensed.shift_y = lens, shift
    made = bpy.data.objects.new('camera', lensed)
    made.location = place
    made.rotation_euler = (Vector(target) - Vector(place)).to_track_quat('-Z', 'Y').to_euler()
    if blur:
        lensed.dof.use_dof, lensed.dof.aperture_fstop = True, blur[0]
        lensed.dof.focus_distance = blur[1]
    scene.collection.objects.link(made)
    scene.camera = made
    scene.render.resolution_x, scene.render.resolution_y = width, height


def studio(kind, pot, frame=(900, 1200), target=1.55, distance=9.4, **growth):
    """A plant alone on a clear ground, to be placed in pictures."""
    scene.render.film_transparent = True
    scene.render.image_settings.color_mode = 'RGBA'
    sky(strength=0.5)
    lamp((-4, -4, 6), (0, 0, 1.6), 4, 470)
    lamp((5, -2, 3), (0, 0, 1.5), 5, 110, (0.85, 0.95, 1))
    lamp((1, 5, 5), (0, 0, 2), 4, 70, (1, 0.97, 0.85))
    plants.GROWERS[kind](plants.pot(*pot), **growth)
    camera((0, -distance, target + 1.3), (0, 0, target), 62, *frame)


def room(wall=(0.74, 0.70, 0.60)):
    paint = plants.plain_material('wall', wall, rough=.95, bump=.03, scale=8)
    wood = plants.plain_material('table', (0.50, 0.34, 0.20), rough=.5, speckle=.2, bump=.05, scale=5)
    plants.mesh_object('wall', [(-20, 2.2, -5), (20, 2.2, -5), (20, 2.2, 15), (-20, 2.2, 15)], [(0, 1, 2, 3)], material=paint)
    plants.mesh_object('table', [(-20, -9, 0), (20, -9, 0), (20, 2.2, 0), (-20, 2.2, 0)], [(0, 1, 2, 3)], material=wood)


def window_light():
    """Sun through a window's bars, which draws the morning on the wall."""
    sky((0.80, 0.90, 1.0), 0.50)
    sun((0.75, 0.62, -0.52), 5.5, 0.025)
    lamp((-6, -5, 5), (0, 0, 1.5), 5, 260, (1, .96, .9))
    dark = plants.plain_material('frame', (.1, .1, .1))
    origin, right, up = Vector((-7.2, -6.0, 6.6)), Vector((.64, -.77, 0)), Vector((0, 0, 1))

    def bar(x0, x1, y0, y1):
        plants.mesh_object('bar', [origin + right * x + up * y for x, y in ((x0, y0), (x1, y0), (x1, y1), (x0, y1))], [(0, 1, 2, 3)], material=dark)

    for edge in (-1.75, -0.09, 1.60):
        bar(edge, edge + .16, -9, 9)
    for edge in (-2.3, -.3, 1.7):
        bar(-2, 2, edge, edge + .14)
    bar(-14, -1.75, -12, 12)
    bar(1.75, 14, -12, 12)


def foliage(seed=1, count=260, width=900, height=1900, dark=False):
    """A wall of leaves, near ones out of focus."""
    chance = random.Random(seed)
    sky((0.75, 0.9, 0.85), 0.22 if dark else 0.9)
    lamp((-5, -6, 8), (0, 0, 0), 4, 1000 if dark else 1900, (1, .95, .8))
    lamp((6, -2, -3), (0, 0, 0), 4, 90, (.6, .9, .8))
    skins = [
        (plants.leaf_material('monstera', 'deep', veins=8, slits=True, gloss=.3), dict(base_angle=-.95, tip_angle=1.05, profile=.55, belly=.4), .62, 1.9),
        (plants.leaf_material('rubber', 'fresh', veins=20, gloss=.26), dict(base_angle=.1, tip_angle=.95, profile=.62, belly=.46), .27, 1.6),
        (plants.leaf_material('heart', 'deep', veins=7, gloss=.3), dict(base_angle=-.75, tip_angle=1.05, profile=.6, belly=.38), .52, 1.1),
        (plants.leaf_material('palm', 'fresh', veins=30, gloss=.3), dict(base_angle=.3, tip_angle=.9, profile=.5, belly=.4), .10, 2.0),
    ]
    for index in range(count):
        depth = index / count
        skin, shape, slim, long = skins[chance.choices(range(4), (5, 4, 4, 3))[0]]
        big = long * chance.uniform(.75, 1.2)
        made = plants.leaf(big, big * slim, skin, droop=chance.uniform(.4, 1.1), fold=.2, ripple=.02, seed=index, **shape)
        place = Vector((chance.uniform(-4, 4), 1.6 - depth * 2.6, chance.uniform(-5, 5)))
        plants.aim(made, place, (chance.uniform(-1, 1), -.75, chance.uniform(-.9, .5)), chance.uniform(-.5, .5))
    plants.mesh_object('night', [(-20, 3, -20), (20, 3, -20), (20, 3, 20), (-20, 3, 20)], [(0, 1, 2, 3)],
                       material=plants.plain_material('night', (.004, .02, .01), rough=1))
    camera((0, -12, 0), (0, 0, 0), 62, width, height, blur=(0.35, 12.2))


def portrait(kind, pot, width=1000, height=1300, target=1.62, distance=9.6, lens=56, **growth):
    room()
    window_light()
    plants.GROWERS[kind](plants.pot(*pot), **growth)
    camera((0.4, -distance, target + .55), (0, 0, target), lens, width, height, blur=(0.55, distance))


def shelf(width=1180, height=1680):
    """A table by the window with the whole family on it."""
    room((0.72, 0.72, 0.63))
    window_light()
    plants.placed('monstera', ('cream', .72, 1.1), (-1.15, .55, 0), size=1.15)
    plants.placed('rubber', ('clay', .55, .85), (1.55, .75, 0), size=1.25, seed=9)
    plants.placed('snake', ('sage', .46, .66), (.42, -.25, 0), size=.72)
    plants.placed('succulent', ('clay', .36, .42), (-.45, -1.25, 0), size=.58, colours='sage')
    plants.placed('daisies', ('white', .40, .58), (1.45, -1.0, 0), size=.66)
    plants.placed('trailing', ('white', .36, .62), (-1.62, -1.1, 0), size=.62)
    camera((0.2, -12.5, 2.5), (0.05, 0, 1.95), 58, width, height, blur=(0.9, 12.6))


def garden(width=1180, height=1300):
    """A lawn, half thirsty and half thriving."""
    sky((0.62, 0.82, 1.0), 0.9)
    sun((0.6, 0.75, -0.55), 4.2, 0.04)
    soil = plants.plain_material('ground', (.10, .075, .03), rough=1, bump=.5)
    plants.mesh_object('ground', [(-30, -8, 0), (30, -8, 0), (30, 40, 0), (-30, 40, 0)], [(0, 1, 2, 3)], material=soil)
    plants.lawn((-4.5, -4), 4.5, 9, 26000, 'dry', .22, 1)
    plants.lawn((-4.5, -4), 4.5, 9, 5000, 'lime', .2, 2)
    plants.lawn((-.15, -4), 4.6, 9, 70000, 'fresh', .36, 3)
    plants.lawn((-14, 5), 28, 9, 60000, 'fresh', .36, 4)
    for index, (x, y) in enumerate(((1.0, -1.7), (2.2, -.3), (1.5, 1.6), (.6, .7), (2.9, 2.2))):
        before = set(bpy.data.objects)
        plants.daisies(0, seed=index, count=4, size=.42)
        bpy.context.view_layer.update()
        for made in set(bpy.data.objects) - before:
            made.matrix_world = Matrix.Translation((x, y, 0)) @ made.matrix_world
    camera((0, -5.6, 5.4), (0, -.55, .1), 50, width, height, blur=(0.7, 6.9))


def waiting(width=1200, height=560):
    """Three pots and one seedling."""
    studio('sprout', ('clay', .62, .85), (width, height), size=1.15)
    plants.placed('bare', ('cream', .52, .7), (-1.75, .35, 0))
    plants.placed('bare', ('sage', .52, .7), (1.75, .35, 0))
    scene.camera.location = (0, -9, 2.6)
    scene.camera.rotation_euler = (Vector((0, 0, .86)) - Vector((0, -9, 2.6))).to_track_quat('-Z', 'Y').to_euler()
    scene.camera.data.lens = 66


SCENES = {
    'waiting': waiting,
    'sprout': lambda: studio('sprout', ('cream', .5, .66), (700, 900), target=.78, distance=5.6, size=1.25),
    'room-far': lambda: portrait('rubber', ('clay',), 1000, 1000, lens=22, target=2.4),
    'room-snake': lambda: portrait('snake', ('sage',), 1000, 1000, distance=8.2, target=1.35),
    'shelf': shelf,
    'garden': garden,
    'tulips': lambda: studio('daisies', ('sage', .58, .85), tint=(0.85, 0.22, 0.25), seed=12),
    'blush': lambda: studio('succulent', ('white', .6, .7), target=.8, distance=7, colours='blush'),
    'monstera': lambda: studio('monstera', ('cream',), distance=11.6),
    'rubber': lambda: studio('rubber', ('clay',)),
    'snake': lambda: studio('snake', ('sage',)),
    'trailing': lambda: studio('trailing', ('white', .58, .8), target=.95),
    'succulent': lambda: studio('succulent', ('clay', .6, .7), target=.8, distance=7),
    'daisies': lambda: studio('daisies', ('cream', .58, .85)),
    'ailing': lambda: studio('rubber', ('clay',), colours='fresh', spots=True),
    'room-monstera': lambda: portrait('monstera', ('cream',)),
    'room-rubber': lambda: portrait('rubber', ('clay',), colours='fresh', lens=62),
    'room-ailing': lambda: portrait('rubber', ('clay',), colours='fresh', spots=True, lens=62),
    'foliage': lambda: foliage(),
    'foliage-dark': lambda: foliage(4, dark=True),
}

SCENES[name]()
bpy.ops.render.render(write_still=True)
