using Newtonsoft.Json;

namespace Quorin.Engine;

/// <summary>Colours as an object of "a", "r", "g" and "b".</summary>
public sealed class ColourConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType == typeof(Colour) || objectType == typeof(Colour?);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        if (value is not Colour colour)
        {
            writer.WriteNull();
            return;
        }

        writer.WriteStartObject();
        Write("a", colour.A);
        Write("r", colour.R);
        Write("g", colour.G);
        Write("b", colour.B);
        writer.WriteEndObject();

        void Write(string name, float part)
        {
            writer.WritePropertyName(name, escape: false);
            writer.WriteValue(part);
        }
    }

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return objectType == typeof(Colour) ? Colour.Clear : null;
        if (reader.TokenType != JsonToken.StartObject) throw new JsonSerializationException($"A colour is an object, not {reader.Value}");

        if (reader is Utf8Reader fast)
        {
            Span<float> parts = stackalloc float[4];
            if (fast.ReadNumbers("rgba"u8, parts) < parts.Length) throw new JsonSerializationException($"A colour at {reader.Path} lacks a part");
            return new Colour(parts[0], parts[1], parts[2], parts[3]);
        }

        float? a = null, r = null, g = null, b = null;
        while (reader.Read() && reader.TokenType == JsonToken.PropertyName)
        {
            switch ((string)reader.Value!)
            {
                case "a": a = (float?)reader.ReadAsDouble(); break;
                case "r": r = (float?)reader.ReadAsDouble(); break;
                case "g": g = (float?)reader.ReadAsDouble(); break;
                case "b": b = (float?)reader.ReadAsDouble(); break;
                default: reader.Skip(); break;
            }
        }
        return a is null || r is null || g is null || b is null
            ? throw new JsonSerializationException($"A colour at {reader.Path} lacks a part")
            : new Colour(r.Value, g.Value, b.Value, a.Value);
    }
}
