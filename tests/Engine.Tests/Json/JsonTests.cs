namespace Engine.Tests.Json;

using Json = Engine.Json.Json;

public sealed class JsonTests
{
    /// <summary>What a member holds after reading, written as JSON again. Start values show what was left alone.</summary>
    [Theory]
    [InlineData("id", "\"12\"", "12")]
    [InlineData("id", "12.9", "12")]
    [InlineData("id", "true", "1")]
    [InlineData("id", "\"\"", "-1")]
    [InlineData("id", "\"abc\"", "-1")]
    [InlineData("id", "null", "-1")]
    [InlineData("id", "99999999999", "-1")]
    [InlineData("id", "[1,[2]]", "-1")]
    [InlineData("small", "300", "7")]
    [InlineData("rate", "\"0.029\"", "0.029")]
    [InlineData("rate", "\"NaN\"", "1.5")]
    [InlineData("name", "12.50", "\"12.50\"")]
    [InlineData("name", "{\"a\":[1]}", "\"start\"")]
    [InlineData("name", "null", "\"start\"")]
    [InlineData("name", "\"\\u00e9\\n\"", "\"é\\n\"")]
    [InlineData("name", "\"cut \\ud83d\"", "\"cut \\\\ud83d\"")]
    [InlineData("Sure", "null", "\"start\"")]
    [InlineData("maybe", "null", "null")]
    [InlineData("on", "1", "true")]
    [InlineData("on", "\"1\"", "true")]
    [InlineData("on", "\"true\"", "true")]
    [InlineData("on", "\"0\"", "false")]
    [InlineData("clan", "\"North\"", "3")]
    [InlineData("clan", "\"3\"", "3")]
    [InlineData("clan", "3", "3")]
    [InlineData("clan", "\"Nowhere\"", "0")]
    [InlineData("price", "null", "null")]
    [InlineData("price", "\"\"", "60")]
    [InlineData("price", "\"5\"", "5")]
    [InlineData("numbers", "[1,\"2\",null,4]", "[1,2,4]")]
    [InlineData("sure", "[null,{\"id\":1},7,\"x\",[2]]", "[{\"id\":1,\"name\":\"start\"}]")]
    [InlineData("records", "[7,null]", "[null,null]")]
    [InlineData("jagged", "[[1,null],null,3]", "[[1]]")]
    [InlineData("rows", "{\"a\":[null,\"x\"],\"b\":null}", "{\"a\":[null,\"x\"]}")]
    [InlineData("map", "[null,8]", "{\"1\":8}")]
    [InlineData("numbers", "{\"0\":5,\"2\":6}", "[5,6]")]
    [InlineData("numbers", "{}", "[]")]
    [InlineData("numbers", "{\"code\":5}", "null")]
    [InlineData("records", "[{\"id\":1},null]", "[{\"id\":1,\"name\":\"start\"},null]")]
    [InlineData("jagged", "[[1],[],[2,3]]", "[[1],[],[2,3]]")]
    [InlineData("set", "[3,1,3]", "[3,1]")]
    [InlineData("bytes", "[0,255]", "[0,255]")]
    [InlineData("map", "{\"z\":1,\"a\":\"2\",\"10\":3,\"9\":4}", "{\"z\":1,\"a\":2,\"10\":3,\"9\":4}")]
    [InlineData("map", "[]", "{}")]
    [InlineData("map", "[7,8]", "{\"0\":7,\"1\":8}")]
    [InlineData("byNumber", "{\"12\":{\"id\":3},\"x\":{},\"4\":null}", "{\"12\":{\"id\":3,\"name\":\"start\"},\"4\":null}")]
    [InlineData("inner", "[]", "{\"id\":-1,\"name\":\"start\"}")]
    [InlineData("inner", "[[1],2]", "null")]
    [InlineData("any", "{\"b\":[1,2.5,\"x\",true,null],\"a\":{}}", "{\"b\":[1,2.5,\"x\",true,null],\"a\":{}}")]
    [InlineData("hidden", "9", "5")]
    [InlineData("Twice", "9", "-2")]
    public void ReadsAMember(string member, string json, string expected)
    {
        var sample = Json.Read<Sample>($$"""{"unknown":{"id":[3]},"{{member}}":{{json}},"last":8}""");

        Assert.Null(Json.LastError);
        Assert.Equal(8, sample!.last);
        Assert.Equal(expected, Json.Write(ValueOf(sample, member)));
    }

    [Fact]
    public void NamesThatDifferInCaseAreDifferentMembers()
    {
        var sample = Json.Read<Sample>("""{"ID":1,"Id":2,"id":3}""")!;

        Assert.Equal((3, 2), (sample.id, sample.Id));
    }

    [Fact]
    public void WritesMembersInDeclaredOrder()
    {
        Assert.Equal("""{"X":1,"Name":"a\"b","Y":2.5}""", Json.Write(new Point(1, "a\"b") { Y = 2.5f }));
        Assert.Equal(new Point(1, "b") { Y = 2 }, Json.Read<Point>("""{"Y":2,"Name":"b","X":1}"""));
    }

    [Fact]
    public void PlainValuesBecomeRecords()
    {
        object? tree = Json.ReadTree("""{"id":"4","name":5,"gone":[1]}""");

        var record = Json.Map<Base>(tree)!;

        Assert.Equal((4, "5"), (record.id, record.name));
        Assert.Equal(["id", "name", "gone"], Assert.IsType<Dictionary<string, object?>>(tree).Keys);
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"id\":1,\"name\":\"cut")]
    [InlineData("{\"id\":1,\"inner\":{\"id\":2}")]
    [InlineData("{\"id\":1}}")]
    [InlineData("<html>")]
    public void DamagedTextSaysWhere(string text)
    {
        Assert.False(Json.TryRead(text, out Sample? sample));
        Assert.Null(sample);
        Assert.Contains("BytePositionInLine", Json.LastError);

        Assert.True(Json.TryRead("{}", out sample));
        Assert.Null(Json.LastError);
    }

    [Fact]
    public void AValueOfAnotherKindIsAnError()
    {
        Assert.Null(Json.Read("\"text\"", typeof(Sample)));
        Assert.NotNull(Json.LastError);
    }

    private static object? ValueOf(Sample sample, string member) =>
        typeof(Sample).GetField(member) is { } field ? field.GetValue(sample) : typeof(Sample).GetProperty(member)!.GetValue(sample);

    public enum Clan
    {
        None,
        North = 3,
    }

    public class Base
    {
        public int id = -1;
        public string name = "start";
    }

    public sealed class Sample : Base
    {
        public int Id;
        public byte small = 7;
        public float rate = 1.5f;
        public string? maybe = "start";
        public bool on;
        public Clan clan;
        public int? price = 60;
        public int[]? numbers;
        public List<Base?>? records;
        public List<Base>? sure;
        public Dictionary<string, string?[]>? rows;
        public int[][]? jagged;
        public HashSet<int>? set;
        public IReadOnlyList<byte>? bytes;
        public Dictionary<string, int>? map;
        public Dictionary<int, Base?>? byNumber;
        public Base? inner;
        public object? any;
        public int last;

        [NotOnWire] public int hidden = 5;

        public string Sure { get; set; } = "start";

        public int Twice => id * 2;
    }

    private sealed record Point(int X, string Name)
    {
        public float Y;
    }
}
