namespace Quorin;

/// <summary>A colour on its way: one byte a channel.</summary>
public static class ColorNetModel
{
    public static byte[] Serialize(Colour colour) =>
        [ColorFloatToByte(colour.R), ColorFloatToByte(colour.G), ColorFloatToByte(colour.B), ColorFloatToByte(colour.A)];

    public static Colour Deserialize(byte[] bytes) =>
        new(ColorByteToFloat(bytes[0]), ColorByteToFloat(bytes[1]), ColorByteToFloat(bytes[2]), ColorByteToFloat(bytes[3]));

    static byte ColorFloatToByte(float channel) => (byte)MathF.Round(Math.Clamp(channel, 0, 1) * 255);
    static float ColorByteToFloat(byte channel) => channel / 255f;
}
