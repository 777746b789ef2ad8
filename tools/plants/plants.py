"""Potted plants grown from a few numbers each, for Blender 3.4 or later.

A leaf is a sheet of veins: each vein leaves the midrib at its own angle, which gives a heart, an
ellipse or a sword from one formula. Its material reads the same two coordinates to draw the veins
and, for a monstera, the slits between them.
"""

import math
import random

import bpy
from mathutils import Matrix, Vector

PALETTE = {
    'deep': ((0.010, 0.070, 0.014), (0.045, 0.20, 0.030)),
    'fresh': ((0.035, 0.16, 0.025), (0.13, 0.36, 0.06)),
    'sage': ((0.12, 0.26, 0.16), (0.34, 0.50, 0.32)),
    'blush': ((0.20, 0.25, 0.17), (0.62, 0.38, 0.33)),
    'lime': ((0.10, 0.28, 0.03), (0.32, 0.52, 0.08)),
    'dry': ((0.30, 0.17, 0.04), (0.50, 0.34, 0.08)),
}


def nodes_of(material):
    material.use_nodes = True
    tree = material.node_tree
    tree.nodes.clear()

    def node(kind, **inputs):
        made = tree.nodes.new(kind)
        for name, value in inputs.items():
            key = int(name[1:]) if name[0] == '_' and name[1:].isdigit() else name.replace('_', ' ')
            if isinstance(value, bpy.types.NodeSocket):
                tree.links.new(value, made.inputs[key])
            else:
                made.inputs[key].default_value = value
        return made

    def math_(operation, a, b=0.0, c=0.0):
        made = tree.nodes.new('ShaderNodeMath')
        made.operation = operation
        for index, value in enumerate((a, b, c)):
            if isinstance(value, bpy.types.NodeSocket):
                tree.links.new(value, made.inputs[index])
            else:
                made.inputs[index].default_value = value
        return made.outputs[0]

    return node, math_


def rgba(colour):
    return (*colour, 1.0)


def mixed(node, factor, a, b):
    return node('ShaderNodeMixRGB', Fac=factor, Color1=a, Color2=b).outputs[0]


def leaf_material(name, colours, veins=9, slits=False, stripes=False, gloss=0.36, spots=False):
    key = f'leaf-{name}-{veins}-{slits}-{stripes}-{spots}'
    if key in bpy.data.materials:
        return bpy.data.materials[key]
    material = bpy.data.materials.new(key)
    node, m = nodes_of(material)
    dark, light = PALETTE[colours]
    uv = node('ShaderNodeUVMap').outputs[0]
    parts = node('ShaderNodeSeparateXYZ', _0=uv)
    along, side = parts.outputs[1], m('ABSOLUTE', m('MULTIPLY_ADD', parts.outputs[0], 2.0, -1.0))
    variety = node('ShaderNodeObjectInfo').outputs['Random']
    noise = node('ShaderNodeTexNoise', Scale=3.0, Detail=3.0).outputs['Fac']

    phase = m('FRACT', m('MULTIPLY', along, float(veins)))
    from_vein = m('MINIMUM', phase, m('SUBTRACT', 1.0, phase))
    vein = m('SUBTRACT', 1.0, m('SMOOTH_MIN', m('MULTIPLY', from_vein, 9.0), 1.0, 0.2))
    rib = m('SUBTRACT', 1.0, m('SMOOTH_MIN', m('MULTIPLY', side, 16.0), 1.0, 0.2))
    lines = m('MAXIMUM', m('MULTIPLY', vein, 0.45), rib)

    tone = m('ADD', m('MULTIPLY', variety, 0.55), m('MULTIPLY', noise, 0.5))
    colour = mixed(node, tone, rgba(dark), rgba(light))
    if stripes:
        bands = node('ShaderNodeTexNoise', Scale=2.2, Detail=4.0, Distortion=1.2,
                     Vector=node('ShaderNodeCombineXYZ', X=m('MULTIPLY', side, 0.4), Y=m('MULTIPLY', along, 9.0),
                                 Z=m('MULTIPLY', variety, 30.0)).outputs[0]).outputs['Fac']
        banded = m('SMOOTH_MAX', m('MULTIPLY_ADD', bands, 5.0, -2.3), 0.0, 0.1)
        colour = mixed(node, m('MINIMUM', banded, 1.0), colour, rgba((0.23, 0.36, 0.18)))
        edge = m('GREATER_THAN', side, 0.80)
        colour = mixed(node, edge, colour, rgba((0.62, 0.60, 0.20)))
    else:
        colour = mixed(node, m('MULTIPLY', lines, 0.55), colour, rgba(tuple(min(1, c * 1.9 + 0.03) for c in light)))
    if spots:
        blots = node('ShaderNodeTexNoise', Scale=7.0, Detail=4.0).outputs['Fac']
        burnt = m('MINIMUM', m('MAXIMUM', m('MULTIPLY_ADD', blots, 14.0, -7.9), 0.0), 1.0)
        halo = m('MINIMUM', m('MAXIMUM', m('MULTIPLY_ADD', blots, 9.0, -4.5), 0.0), 1.0)
        colour = mixed(node, halo, colour, rgba((0.55, 0.45, 0.06)))
        colour = mixed(node, burnt, colour, rgba((0.13, 0.05, 0.015)))

    bump = node('ShaderNodeBump', Strength=0.3, Distance=0.02, Height=m('SUBTRACT', m('MULTIPLY', noise, 0.25), lines))
    surface = node('ShaderNodeBsdfPrincipled', Base_Color=colour, Roughness=gloss + 0.08, Specular=0.3,
                   Normal=bump.outputs[0]).outputs[0]
    glow = node('ShaderNodeBsdfTranslucent', Color=mixed(node, 0.5, colour, rgba((0.30, 0.55, 0.04)))).outputs[0]
    result = node('ShaderNodeMixShader', Fac=0.24, _1=surface, _2=glow).outputs[0]
    if slits:
        between = m('ABSOLUTE', m('SUBTRACT', phase, 0.5))
        reach = m('MULTIPLY', m('MAXIMUM', m('SUBTRACT', side, 0.42), 0.0), 0.62)
        open_ = m('LESS_THAN', between, m('MINIMUM', m('POWER', reach, 0.75), 0.26))
        inside = m('MULTIPLY', m('GREATER_THAN', along, 0.06), m('LESS_THAN', along, 0.86))
        clear = node('ShaderNodeBsdfTransparent').outputs[0]
        result = node('ShaderNodeMixShader', Fac=m('MULTIPLY', open_, inside), _1=result, _2=clear).outputs[0]
    node('ShaderNodeOutputMaterial', Surface=result)
    return material


def plain_material(name, colour, rough=0.5, speckle=0.0, bump=0.0, scale=40.0, specular=0.4):
    if name in bpy.data.materials:
        return bpy.data.materials[name]
    material = bpy.data.materials.new(name)
    node, m = nodes_of(material)
    position = node('ShaderNodeTexCoord').outputs['Object']
    noise = node('ShaderNodeTexNoise', Scale=scale, Detail=5.0, Vector=position).outputs['Fac']
    grain = m('MINIMUM', m('MAXIMUM', m('MULTIPLY_ADD', noise, 12.0, -7.6), 0.0), 1.0)
    tint = mixed(node, m('MULTIPLY', grain, speckle), rgba(colour), rgba(tuple(c * 0.25 for c in colour)))
    relief = node('ShaderNodeBump', Strength=bump, Distance=0.05, Height=noise)
    node('ShaderNodeOutputMaterial', Surface=node(
        'ShaderNodeBsdfPrincipled', Base_Color=tint, Roughness=rough, Specular=specular, Normal=relief.outputs[0]).outputs[0])
    return material


def mesh_object(name, points, faces, uvs=None, material=None, smooth=True, subdivide=0):
    mesh = bpy.data.meshes.new(name)
    mesh.from_pydata(points, [], faces)
    if uvs:
        layer = mesh.uv_layers.new()
        for loop in mesh.loops:
            layer.data[loop.index].uv = uvs[loop.vertex_index]
    if smooth:
        mesh.polygons.foreach_set('use_smooth', [True] * len(mesh.polygons))
    made = bpy.data.objects.new(name, mesh)
    bpy.context.collection.objects.link(made)
    if material:
        mesh.materials.append(material)
    if subdivide:
        made.modifiers.new('smooth', 'SUBSURF').render_levels = subdivide
    return made


def leaf(length, width, material, droop=0.9, fold=0.35, ripple=0.03, base_angle=-0.2, tip_angle=1.0, profile=0.75,
         belly=0.42, rows=44, columns=9, seed=0):
    """A leaf that starts at the origin, grows along +Y and bends towards -Z."""
    chance = random.Random(seed)
    wave, shift = chance.uniform(7, 11), chance.uniform(0, 6)
    spine, angle, step = [Vector((0, 0, 0))], 0.0, length / rows
    for row in range(rows):
        angle = -droop * ((row + 1) / rows) ** 1.4
        spine.append(spine[-1] + Vector((0, math.cos(angle) * step, math.sin(angle) * step)))
    points, uvs, faces = [], [], []
    for row in range(rows + 1):
        u = row / rows
        warped = u ** (math.log(0.5) / math.log(belly))
        reach = width * max(math.sin(math.pi * min(warped * (1 - 0.10) + 0.10, 1)), 0) ** profile
        lean = base_angle + (tip_angle - base_angle) * u ** 0.8
        bend = -droop * u ** 1.4
        for column in range(-columns, columns + 1):
            v = column / columns
            out = abs(v) * reach
            forward = out * math.sin(lean)
            lift = fold * out * (1 - 0.45 * abs(v)) + ripple * length * math.sin(u * wave + shift + (2 if v < 0 else 0)) * v * v
            points.append(spine[row] + Vector((
                math.copysign(out * math.cos(lean), v) if v else 0,
                forward * math.cos(bend) - lift * math.sin(bend),
                forward * math.sin(bend) + lift * math.cos(bend))))
            uvs.append(((v + 1) / 2, u))
    across = 2 * columns + 1
    for row in range(rows):
        for column in range(across - 1):
            first = row * across + column
            faces.append((first, first + 1, first + across + 1, first + across))
    return mesh_object('leaf', points, faces, uvs, material)


def tube(points, radius, material, taper=1.0):
    curve = bpy.data.curves.new('stem', 'CURVE')
    curve.dimensions, curve.bevel_depth, curve.bevel_resolution = '3D', radius, 3
    spline = curve.splines.new('BEZIER')
    spline.bezier_points.add(len(points) - 1)
    for index, (target, point) in enumerate(zip(spline.bezier_points, points)):
        target.co = point
        target.handle_left_type = target.handle_right_type = 'AUTO'
        target.radius = 1 + (taper - 1) * index / max(len(points) - 1, 1)
    made = bpy.data.objects.new('stem', curve)
    curve.materials.append(material)
    bpy.context.collection.objects.link(made)
    return made


def aim(made, origin, direction, roll=0.0, light=(0, -0.75, 1)):
    """Puts a leaf at `origin` with its tip towards `direction` and its face turned to the light."""
    forward = Vector(direction).normalized()
    right = forward.cross(Vector(light))
    right = right.normalized() if right.length > 1e-3 else Vector((1, 0, 0))
    up = right.cross(forward)
    basis = Matrix((right, forward, up)).transposed().to_4x4()
    made.matrix_world = Matrix.Translation(origin) @ basis @ Matrix.Rotation(roll, 4, 'Y')
    return made


def lathe(name, outline, material, sides=96):
    points, faces = [], []
    for radius, height in outline:
        for side in range(sides):
            angle = 2 * math.pi * side / sides
            points.append((radius * math.cos(angle), radius * math.sin(angle), height))
    for ring in range(len(outline) - 1):
        for side in range(sides):
            after = (side + 1) % sides
            faces.append((ring * sides + side, ring * sides + after, (ring + 1) * sides + after, (ring + 1) * sides + side))
    made = mesh_object(name, points, faces, material=material)
    bevel = made.modifiers.new('edge', 'BEVEL')
    bevel.width, bevel.segments, bevel.angle_limit = 0.02, 3, 0.5
    made.data.use_auto_smooth = True
    return made


POTS = {
    'cream': dict(colour=(0.84, 0.74, 0.58), rough=0.42, speckle=0.55, bump=0.02),
    'clay': dict(colour=(0.58, 0.23, 0.12), rough=0.8, speckle=0.12, bump=0.08),
    'sage': dict(colour=(0.36, 0.47, 0.36), rough=0.38, speckle=0.3, bump=0.02),
    'white': dict(colour=(0.86, 0.85, 0.82), rough=0.3, speckle=0.0, bump=0.0),
}


def pot(kind='cream', radius=0.62, height=0.95):
    """A pot that stands on z = 0; gives the height of its soil."""
    glaze = plain_material(f'pot-{kind}', scale=60.0, **POTS[kind])
    r, h = radius, height
    if kind == 'clay':
        outline = [(0, 0), (r * .68, 0), (r * .92, h * .74), (r * 1.04, h * .74), (r * 1.07, h), (r * .96, h), (r * .9, h * .8), (0, h * .8)]
    else:
        outline = [(0, 0), (r * .70, 0), (r * .82, h * .05), (r * .97, h * .5), (r, h), (r * .92, h), (r * .90, h * .8), (0, h * .8)]
    lathe('pot', outline, glaze)
    soil = plain_material('soil', (0.035, 0.02, 0.012), rough=0.95, bump=0.9, scale=22.0)
    lathe('soil', [(0, h * .90), (r * .5, h * .89), (r * .93, h * .86)], soil)
    return h * .88


def stalk():
    return plain_material('stalk', (0.10, 0.22, 0.05), rough=0.45)


def monstera(top, seed=3, count=16, size=1.0, spots=False):
    chance = random.Random(seed)
    skin = leaf_material('monstera', 'deep', veins=8, slits=True, gloss=0.3, spots=spots)
    for index in range(count):
        turn = index * 2.39996 + chance.uniform(-.25, .25)
        rise = 1 - index / count
        height = (0.55 + 1.75 * rise + chance.uniform(-.12, .12)) * size
        spread = (0.35 + 0.95 * (1 - rise ** 1.8) + chance.uniform(-.05, .1)) * size
        out = Vector((math.cos(turn), math.sin(turn), 0))
        end = out * spread + Vector((0, 0, top + height))
        tube([out * 0.06 + Vector((0, 0, top - .05)), out * spread * .35 + Vector((0, 0, top + height * .62)), end], 0.021 * size, stalk(), .7)
        big = (0.72 + 0.36 * chance.random()) * size
        made = leaf(big, big * 0.62, skin, droop=0.9, fold=0.18, ripple=0.02, base_angle=-0.95, tip_angle=1.05,
                    profile=0.55, belly=0.40, seed=seed * 99 + index)
        aim(made, end, out * 0.8 + Vector((0, -.25, -.55 + .75 * rise)), chance.uniform(-.3, .3))


def rubber_plant(top, seed=5, count=24, size=1.0, colours='deep', spots=False):
    chance = random.Random(seed)
    bark = plain_material('bark', (0.16, 0.11, 0.06), rough=0.8, bump=.3)
    crown = top + 2.35 * size
    tube([Vector((0, 0, top - .05)), Vector((.05, 0, top + 1.1 * size)), Vector((0, .02, crown))], 0.04 * size, bark, .5)
    skin = leaf_material('rubber', colours, veins=22, gloss=0.22, spots=spots)
    for index in range(count):
        rise = (index + 1) / count
        turn = index * 2.39996
        out = Vector((math.cos(turn), math.sin(turn), 0))
        start = Vector((0.04 * math.sin(rise * 3), 0, top + (.35 + 2.0 * rise) * size))
        big = (0.95 - 0.42 * rise ** 2 + chance.uniform(-.06, .06)) * size
        end = start + out * .16 * size + Vector((0, 0, .09 * size))
        tube([start, end], .014 * size, stalk())
        made = leaf(big, big * 0.27, skin, droop=0.75 - .35 * rise, fold=0.30, ripple=0.012, base_angle=0.1, tip_angle=.95,
                    profile=0.62, belly=0.46, seed=seed * 77 + index)
        aim(made, end, out + Vector((0, 0, .12 + 1.5 * rise ** 3)), chance.uniform(-.2, .2))


def snake_plant(top, seed=8, count=13, size=1.0):
    chance = random.Random(seed)
    skin = leaf_material('snake', 'deep', veins=1, stripes=True, gloss=0.4)
    for index in range(count):
        turn = index * 2.39996
        ring = 0.30 * math.sqrt(index / count) * size
        out = Vector((math.cos(turn), math.sin(turn), 0))
        big = (2.15 - 1.05 * index / count + chance.uniform(-.2, .2)) * size
        made = leaf(big, 0.13 * size, skin, droop=chance.uniform(-.12, .2), fold=0.55, ripple=0.004, base_angle=0.0, tip_angle=.5,
                    profile=0.42, belly=0.42, seed=seed * 55 + index)
        aim(made, out * ring + Vector((0, 0, top - .08)), out * (.10 + .22 * index / count) + Vector((0, 0, 1)), 0)
        made.matrix_world = made.matrix_world @ Matrix.Rotation(chance.uniform(-.9, .9), 4, 'Y')


def trailing(top, seed=4, count=46, size=1.0, colours='lime'):
    """Heart leaves that spill over the pot's rim."""
    chance = random.Random(seed)
    skin = leaf_material('heart', colours, veins=7, gloss=0.34)
    for index in range(count):
        turn = index * 2.39996
        far = math.sqrt((index + 1) / count)
        out = Vector((math.cos(turn), math.sin(turn), 0))
        fall = max(0, far - .66) * 2.2
        end = out * (0.16 + .82 * far) * size + Vector((0, 0, top + (.62 - .45 * far - fall * .85 + chance.uniform(-.08, .12)) * size))
        tube([out * .1 + Vector((0, 0, top - .05)), out * .45 * far * size + Vector((0, 0, top + .42 * size)), end], .011 * size, stalk(), .7)
        big = (0.36 + .14 * chance.random()) * size
        made = leaf(big, big * .52, skin, droop=.7, fold=.22, ripple=.015, base_angle=-.75, tip_angle=1.05, profile=.6, belly=.38,
                    rows=26, columns=6, seed=seed * 31 + index)
        aim(made, end, out + Vector((chance.uniform(-.3, .3), chance.uniform(-.3, .3), .35 - fall)), chance.uniform(-.4, .4))


def succulent(top, seed=2, count=52, size=1.0, colours='sage'):
    chance = random.Random(seed)
    skin = leaf_material('succulent', colours, veins=1, gloss=0.5)
    for index in range(count):
        turn = index * 2.39996
        far = math.sqrt((index + 1) / count)
        out = Vector((math.cos(turn), math.sin(turn), 0))
        big = (.20 + .52 * far) * size
        made = leaf(big, big * .30, skin, droop=-.75, fold=.55, ripple=0, base_angle=.2, tip_angle=.9, profile=.6, belly=.66,
                    rows=22, columns=6, seed=index)
        thick = made.modifiers.new('flesh', 'SOLIDIFY')
        thick.thickness = .055 * size
        aim(made, out * .05 + Vector((0, 0, top + .30 * (1 - far) * size)), out * (.12 + far) + Vector((0, 0, 1.15 - far * .95)), chance.uniform(-.05, .05))


def daisies(top, seed=6, count=13, size=1.0, tint=(0.90, 0.88, 0.84)):
    chance = random.Random(seed)
    petal = plain_material(f'petal-{tint}', tint, rough=.55)
    heart = plain_material('heart-of-flower', (0.75, 0.36, 0.02), rough=.9, bump=.9, scale=60)
    green = leaf_material('daisy', 'fresh', veins=6)
    for index in range(count):
        turn = index * 2.39996
        far = math.sqrt(index / count)
        out = Vector((math.cos(turn), math.sin(turn), 0))
        end = out * (.10 + .85 * far) * size + Vector((0, 0, top + (1.75 - .75 * far + chance.uniform(-.1, .1)) * size))
        tube([out * .08 + Vector((0, 0, top - .05)), out * .3 * far + Vector((0, 0, top + .9 * size)), end], .016 * size, stalk(), .8)
        facing = (out * (.35 + .5 * far) + Vector((0, -.55, .75))).normalized()
        turned = facing.to_track_quat('Z', 'Y').to_matrix().to_4x4()
        turned.translation = end
        for number in range(19):
            spin = Matrix.Rotation(number / 19 * 2 * math.pi, 4, 'Z')
            made = leaf(.27 * size, .042 * size, petal, droop=.25, fold=.15, base_angle=0, tip_angle=.5, profile=.45, belly=.62, rows=10, columns=3, seed=number)
            made.matrix_world = turned @ spin @ Matrix.Translation((0, .05 * size, 0)) @ Matrix.Rotation(.12 + .1 * (number % 2), 4, 'X')
        dome = lathe('dome', [(0, .055 * size), (.05 * size, .05 * size), (.085 * size, .02 * size), (.08 * size, -.02 * size)], heart, 32)
        dome.matrix_world = turned
    for index in range(34):
        turn = index * 2.39996 + 1
        far = math.sqrt((index + 1) / 34)
        out = Vector((math.cos(turn), math.sin(turn), 0))
        made = leaf(chance.uniform(.5, .85) * size, .085 * size, green, droop=1.1, fold=.3, ripple=.03, base_angle=.3, tip_angle=.9, profile=.6, rows=20, columns=4, seed=index)
        aim(made, out * .15 + Vector((0, 0, top + .35 * (1 - far) * size)), out + Vector((0, 0, 1.7 - far)))


def lawn(place, width, depth, count, colours, high=0.34, seed=1):
    """Grass as one mesh: three bent faces to a blade."""
    chance = random.Random(seed)
    points, faces, uvs = [], [], []
    for _ in range(count):
        x, y = place[0] + chance.uniform(0, width), place[1] + chance.uniform(0, depth)
        turn, tall, lean = chance.uniform(0, math.pi), high * chance.uniform(.5, 1.15), chance.uniform(.05, .55)
        side, out = Vector((math.cos(turn), math.sin(turn), 0)), Vector((math.sin(turn), -math.cos(turn), 0)) * chance.choice((-1, 1))
        first = len(points)
        for step in range(4):
            u = step / 3
            centre = Vector((x, y, 0)) + out * lean * tall * u * u + Vector((0, 0, tall * (u - .25 * lean * u * u)))
            for edge in (-1, 1):
                points.append(centre + side * edge * .011 * (1 - u * .9))
                uvs.append((.5 + edge * .3, u))
        faces += [(first + 2 * s, first + 2 * s + 1, first + 2 * s + 3, first + 2 * s + 2) for s in range(3)]
    return mesh_object('lawn', points, faces, uvs, leaf_material(f'grass-{colours}', colours, veins=1, gloss=.5))


def placed(kind, kind_of_pot, at, turn=0.0, **growth):
    """A potted plant somewhere else than at the origin."""
    before = set(bpy.data.objects)
    GROWERS[kind](pot(*kind_of_pot), **growth)
    bpy.context.view_layer.update()
    move = Matrix.Translation(at) @ Matrix.Rotation(turn, 4, 'Z')
    for made in set(bpy.data.objects) - before:
        made.matrix_world = move @ made.matrix_world


def sprout(top, seed=1, size=1.0):
    """The first four leaves of anything."""
    skin = leaf_material('sprout', 'lime', veins=5, gloss=.4)
    head = Vector((0, 0, top + .62 * size))
    tube([Vector((0, 0, top - .05)), Vector((.03, 0, top + .3 * size)), head], .028 * size, skin, .7)
    for index, (turn, big, rise) in enumerate(((.1, .62, .45), (3.3, .58, .5), (1.2, .34, 1.3), (4.5, .32, 1.4))):
        made = leaf(big * size, big * .34 * size, skin, droop=.7, fold=.3, ripple=.01, base_angle=.1, tip_angle=.9, profile=.6, seed=seed + index)
        aim(made, head, (math.cos(turn), math.sin(turn), rise))


def bare(top):
    """A pot that still waits for its plant."""


GROWERS = dict(monstera=monstera, rubber=rubber_plant, snake=snake_plant, trailing=trailing, succulent=succulent, daisies=daisies, sprout=sprout, bare=bare)
