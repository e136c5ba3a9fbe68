using System.Text.Json;
using Newtonsoft.Json;
using JsonReader = Newtonsoft.Json.JsonReader;

namespace Quorin.Engine;

/// <summary>
/// Feeds the serializer from the framework's own JSON reader, which comes compiled: a world loads fast the first time too.
/// </summary>
sealed class Utf8Reader(ReadOnlyMemory<byte> content) : JsonReader
{
    const int Names = 256;

    readonly string?[] names = new string[Names];
    JsonReaderState state = new(new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
    int position;

    public override bool Read()
    {
        var reader = Continue();
        try
        {
            if (!reader.Read())
            {
                SetToken(JsonToken.None);
                return false;
            }
            Take(ref reader);
        }
        catch (Exception exception) when (exception is System.Text.Json.JsonException or InvalidOperationException)
        {
            throw new JsonReaderException(exception.Message, exception);
        }
        Advance(reader);
        return true;
    }

    /// <summary>Reads numbers with names of one letter from the object just begun: most of a world is vectors and colours.</summary>
    /// <returns>How many there were.</returns>
    public int ReadNumbers(ReadOnlySpan<byte> names, Span<float> numbers)
    {
        var found = 0;
        var reader = Continue();
        try
        {
            while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
            {
                var place = reader.ValueSpan is [var name] ? names.IndexOf(name) : -1;
                reader.Read();
                if (place < 0)
                {
                    reader.Skip();
                    continue;
                }
                numbers[place] = reader.TokenType == JsonTokenType.String ? Special(reader.GetString()) : reader.GetSingle();
                found++;
            }
        }
        catch (Exception exception) when (exception is System.Text.Json.JsonException or InvalidOperationException or FormatException)
        {
            throw new JsonReaderException($"The numbers at {Path} are damaged", exception);
        }
        SetToken(JsonToken.EndObject);
        Advance(reader);
        return found;
    }

    Utf8JsonReader Continue() => new(content.Span[position..], isFinalBlock: true, state);

    void Advance(in Utf8JsonReader reader)
    {
        position += (int)reader.BytesConsumed;
        state = reader.CurrentState;
    }

    void Take(ref Utf8JsonReader reader)
    {
        switch (reader.TokenType)
        {
            case JsonTokenType.StartObject: SetToken(JsonToken.StartObject); break;
            case JsonTokenType.EndObject: SetToken(JsonToken.EndObject); break;
            case JsonTokenType.StartArray: SetToken(JsonToken.StartArray); break;
            case JsonTokenType.EndArray: SetToken(JsonToken.EndArray); break;
            case JsonTokenType.PropertyName: SetToken(JsonToken.PropertyName, Name(reader)); break;
            case JsonTokenType.String: SetToken(JsonToken.String, reader.GetString()); break;
            case JsonTokenType.True: SetToken(JsonToken.Boolean, true); break;
            case JsonTokenType.False: SetToken(JsonToken.Boolean, false); break;
            case JsonTokenType.Null: SetToken(JsonToken.Null); break;
            case JsonTokenType.Number when reader.TryGetInt64(out var whole): SetToken(JsonToken.Integer, whole); break;
            case JsonTokenType.Number: SetToken(JsonToken.Float, reader.GetDouble()); break;
        }
    }

    /// <summary>A few names come again in every record; each is one text.</summary>
    string Name(in Utf8JsonReader reader)
    {
        var bytes = reader.ValueSpan;
        if (bytes.IsEmpty) return "";

        ref var known = ref names[(bytes[0] * 31 + bytes[^1] * 7 + bytes.Length) % Names];
        return known is not null && reader.ValueTextEquals(known) ? known : known = reader.GetString()!;
    }

    static float Special(string? number) => float.Parse(number!, System.Globalization.CultureInfo.InvariantCulture);
}
