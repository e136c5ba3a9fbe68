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

        return ((Utf8Reader)reader).ReadColour();
    }
}
