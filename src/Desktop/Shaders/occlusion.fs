in vec2 uv;
out vec4 result;
uniform sampler2D depthMap;
uniform vec2 clip;
uniform vec2 size;
uniform float zoom;             // pixels that a metre takes at a distance of one metre

// One over the distance changes evenly across any flat surface: whatever bends away from that is a corner.
float closeness(vec2 at) { return mix(1. / clip.x, 1. / clip.y, texture(depthMap, at).r); }

void main()
{
    float here = closeness(uv), metres = 1. / here;
    const float reach = .22;
    float dark = 0.;
    for (int i = 0; i < 6; i++)
    {
        float a = float(i) * .524, far = reach * (.3 + .35 * float(i % 3));
        vec2 away = vec2(cos(a), sin(a)) * min(far * zoom * here, 60.) / size;
        float one = closeness(uv + away), other = closeness(uv - away);
        float near = step(abs(1. / one - metres), .5) * step(abs(1. / other - metres), .5);
        dark += near * clamp(((one + other) * .5 - here) * metres * metres / far * 1.6, 0., 1.);
    }
    result = vec4(vec3(1. - dark * .12 * (1. - smoothstep(30., 60., metres))), 1);
}
