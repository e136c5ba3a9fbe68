in vec3 world;
in vec2 uv;
in vec4 tint;
out vec4 result;
#include
uniform float _VignetteUpScale;         // 2 leaves twice as much free
uniform float _VignetteContraction;     // 0 only touches the corners, 1 comes close to the middle
uniform float _VignetteShape;           // shape of the free middle: 1 is round, higher values are closer to a box

void main()
{
    vec2 q = abs(uv * 2. - 1.) / _VignetteUpScale;
    float power = 2. * _VignetteShape, away = pow(pow(q.x, power) + pow(q.y, power), 1. / power);
    result = develop(tint.rgb, tint.a * smoothstep(mix(1., .35, _VignetteContraction), mix(1.7, 1.25, _VignetteContraction), away));
}
