in vec2 uv;
out vec4 result;
uniform sampler2D picture;
uniform vec2 stretch;
uniform float cut;

void main()
{
    const float weights[4] = float[](.30, .22, .09, .04);
    vec3 sum = vec3(0);
    for (int i = -3; i <= 3; i++)
        sum += clamp(texture(picture, uv + stretch * float(i)).rgb - cut, 0., 4.) * weights[abs(i)];
    result = vec4(sum, 1);
}
