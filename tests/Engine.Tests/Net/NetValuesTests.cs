namespace Quorin.Tests;

public sealed class NetValuesTests
{
    sealed record Skin(byte Colour);

    [Fact]
    public void ValuesSurviveExactly()
    {
        NetValues.Register<Skin>(0x53, skin => [skin.Colour], bytes => new(bytes[0]));
        object?[] values =
        [
            null, true, false, (byte)200, (short)-2, int.MinValue, float.Epsilon, "Größe \0 🦈", "", new Vector3(1, -2, float.Epsilon),
            new Quaternion(1, 2, 3, 4), new byte[] { 1, 2 }, new[] { 1, -1 }, new[] { "a", null, "" }, new object?[] { 1, new object?[] { "b", null } },
            new Skin(7), new[] { new Skin(1), null }, new[] { 1.5f }, Array.Empty<int>(),
        ];
        var writer = new NetWriter();
        NetValues.WriteAll(writer, values);
        var read = NetValues.ReadAll(new NetReader(writer.Written.ToArray()));

        Assert.Equal(values, read);
        Assert.Equal(values.Select(value => value?.GetType()), read.Select(value => value?.GetType()));
    }

    [Fact]
    public void EnumsTravelAsNumbersAndComeBackAsTheReceiversType()
    {
        var writer = new NetWriter();
        NetValues.Write(writer, DayOfWeek.Friday);
        NetValues.Write(writer, DayOfWeek.Friday);
        var reader = new NetReader(writer.Written.ToArray());
        Assert.Equal(5, NetValues.Read(reader));
        Assert.Equal(DayOfWeek.Friday, NetValues.Read<DayOfWeek>(reader));
    }

    [Fact]
    public void NoBytesWhateverDoMoreThanFailAsAFormat()
    {
        var random = new System.Random(5);
        var bytes = new byte[64];
        for (var i = 0; i < 20_000; i++)
        {
            random.NextBytes(bytes);
            for (var at = 0; at < bytes.Length; at += 2) bytes[at] %= 16;
            try
            {
                NetValues.ReadAll(new NetReader(bytes));
            }
            catch (NetFormatException)
            {
            }
        }
    }
}
