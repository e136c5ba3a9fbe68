using Newtonsoft.Json;

namespace Quorin.Tests;

public sealed class JsonTests
{
    [Fact]
    public void MembersAreWrittenInTheOrderTheyAreDeclaredBaseFirst()
    {
        var record = new Derived { When = new DateTime(2020, 1, 2, 3, 4, 5, DateTimeKind.Utc) };

        Assert.Equal(
            """{"id":7,"Size":40.0,"name":null,"Double":14,"day":5,"counts":{"Friday":3},"When":"2020-01-02T03:04:05Z"}""",
            Json.Write(record));
        Assert.Equal("""{"id":7,"name":null,"day":5,"counts":{"Friday":3}}""", Json.WriteFields(record));
    }

    [Fact]
    public void ReadingKeepsWhatIsMissingReplacesListsAndLeavesDatesInTextsAlone()
    {
        var record = Json.Read<Lists>("""{"unknown":{"a":[1]},"numbers":[9],"text":"2020-01-02T03:04:05+07:00"}""")!;

        Assert.Equal([9], record.numbers);
        Assert.Equal("2020-01-02T03:04:05+07:00", record.text);
        Assert.Equal(3, record.kept);
    }

    [Theory]
    [InlineData("{\"kept\":")]
    [InlineData("{\"kept\":1} and more")]
    [InlineData("{\"kept\":\"many\"}")]
    [InlineData("{\"place\":{\"x\":1,\"y\":\"two\"}}")]
    [InlineData("{\"place\":{\"x\":1")]
    [InlineData("{\"text\":\"\\ud800\"}")]
    public void WhateverMakesNoSenseIsTheSameKindOfError(string text)
    {
        Assert.ThrowsAny<JsonException>(() => Json.Read<Lists>(text));
    }

    [Fact]
    public void LoopsAreLeftOut()
    {
        var node = new Node();
        node.other = node;
        Assert.Equal("{\"name\":\"n\"}", Json.Write(node));
    }

    [Theory]
    [InlineData(0, 0, 0, """{"x":0.0,"y":0.0,"z":0.0,"magnitude":0.0,"sqrMagnitude":0.0}""")]
    [InlineData(0, 1, 0, """{"x":0.0,"y":1.0,"z":0.0,"magnitude":1.0,"sqrMagnitude":1.0}""")]
    [InlineData(3, 0, 4, """{"x":3.0,"y":0.0,"z":4.0,"normalized":{"x":0.6,"y":0.0,"z":0.8,"magnitude":1.0,"sqrMagnitude":1.0},"magnitude":5.0,"sqrMagnitude":25.0}""")]
    public void VectorsCarryWhatFollowsFromThem(float x, float y, float z, string text)
    {
        Assert.Equal(text, Json.Write(new Vector3(x, y, z)));
        Assert.Equal(new Vector3(x, y, z), Json.Read<Vector3>(text));
    }

    [Fact]
    public void AnyVectorComesBackExactly()
    {
        var random = new Random(5);
        var vectors = Enumerable.Range(0, 1000).Select(_ => random.InBall() * MathF.Pow(10, random.Range(-30, 18))).ToArray();
        Assert.Equal(vectors, Json.Read<Vector3[]>(Json.Write(vectors, indented: true)));
    }

    [Fact]
    public void ColoursAreReadInAnyOrderButNeverInPart()
    {
        Assert.Equal("""{"a":1.0,"r":0.5,"g":0.25,"b":0.0}""", Json.Write(new Colour(0.5f, 0.25f, 0)));
        Assert.Equal(new Colour(0.5f, 0.25f, 0), Json.Read<Colour>("""{"r":0.5,"g":0.25,"b":0,"a":1}"""));
        Assert.Equal(Colour.Clear, Json.Read<Colour>("null"));
        Assert.Throws<JsonSerializationException>(() => Json.Read<Colour>("""{"r":0.5,"g":0.25,"b":0}"""));
    }

    class Base
    {
        public int id = 7;
        public float Size { get; set; } = 40;
        public string? name = null;
        public int Double => id * 2;
    }

    sealed class Derived : Base
    {
        public DayOfWeek day = DayOfWeek.Friday;
        public Dictionary<DayOfWeek, int> counts = new() { [DayOfWeek.Friday] = 3 };
        public DateTime When { get; init; }
    }

    sealed class Lists
    {
        public List<int> numbers = [1, 2];
        public string text = "";
        public int kept = 3;
        public Vector3 place = Vector3.Zero;
    }

    sealed class Node
    {
        public string name = "n";
        public Node? other;
    }
}
