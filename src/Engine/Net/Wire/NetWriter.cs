using System.Buffers.Binary;
using System.Text;

namespace Quorin.Engine;

/// <summary>A reusable buffer for one outgoing message.</summary>
public sealed class NetWriter
{
    byte[] data = new byte[256];

    public int Length { get; private set; }
    public ReadOnlySpan<byte> Written => data.AsSpan(0, Length);

    public NetWriter Begin(NetOp op)
    {
        Clear();
        Byte((byte)op);
        return this;
    }

    public void Clear() => Length = 0;

    public void Byte(byte value) => Take(1)[0] = value;
    public void Flag(bool value) => Byte(value ? (byte)1 : (byte)0);
    public void Short(short value) => BinaryPrimitives.WriteInt16LittleEndian(Take(2), value);
    public void ViewId(int value) => BinaryPrimitives.WriteUInt16LittleEndian(Take(2), (ushort)value);
    public void Int(int value) => BinaryPrimitives.WriteInt32LittleEndian(Take(4), value);
    public void Float(float value) => BinaryPrimitives.WriteSingleLittleEndian(Take(4), value);
    public void Raw(ReadOnlySpan<byte> bytes) => bytes.CopyTo(Take(bytes.Length));

    /// <summary>Seven bits a byte, so that short lists and texts cost one byte of length.</summary>
    public void Count(int value)
    {
        var rest = (uint)value;
        for (; rest >= 0x80; rest >>= 7) Byte((byte)(rest | 0x80));
        Byte((byte)rest);
    }

    public void Blob(ReadOnlySpan<byte> bytes)
    {
        Count(bytes.Length);
        Raw(bytes);
    }

    public void Text(string text)
    {
        var length = Encoding.UTF8.GetByteCount(text);
        Count(length);
        Encoding.UTF8.GetBytes(text, Take(length));
    }

    public void Texts(IReadOnlyCollection<string> texts)
    {
        Count(texts.Count);
        foreach (var text in texts) Text(text);
    }

    /// <summary>Values stay packed: the server stores and compares them without knowing their types.</summary>
    public void Properties(IReadOnlyDictionary<string, byte[]> properties)
    {
        Count(properties.Count);
        foreach (var (key, value) in properties)
        {
            Text(key);
            Blob(value);
        }
    }

    Span<byte> Take(int count)
    {
        if (Length + count > data.Length) Array.Resize(ref data, Math.Max(data.Length * 2, Length + count));
        Length += count;
        return data.AsSpan(Length - count, count);
    }
}
