in vec3 world;
in vec2 uv;
flat in vec3 normal;
flat in vec4 tint;
flat in vec4 surface;
out vec4 result;
#include
uniform vec4 light;             // and how much of it covers what is behind

void main()
{
    // A fine mesh of dots lets the world shine through, whatever was drawn before.
    ivec2 dot4 = ivec2(gl_FragCoord.xy) & 3;
    int pattern[16] = int[](0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5);
    float rim = 1. - abs(dot(normalize(normal), normalize(eye - world)));
    if (light.a * (.7 + .6 * rim) < (float(pattern[dot4.y * 4 + dot4.x]) + .5) / 16.) discard;

    float relief = dot(tint.rgb, vec3(.3, .6, .1)) * 1.2 + .5 + .25 * normalize(normal).y;
    result = develop(light.rgb * relief * (1. + rim), 1.);
}
