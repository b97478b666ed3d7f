using LocalServer.Requests;

namespace Game.Tests.Server;

public sealed class RequestFormTests
{
    [Theory]
    [InlineData("a b", "a%20b")]
    [InlineData("x&y=1+2", "x%26y%3d1%2b2")]
    [InlineData("Az09-._~*()", "Az09-._~*()")]
    [InlineData("@;:<>?\"'/\\!#%$,{}|^[]`", "%40%3b%3a%3c%3e%3f%22%27%2f%5c%21%23%25%24%2c%7b%7d%7c%5e%5b%5d%60")]
    [InlineData("é\n\u007f", "%c3%a9%0a%7f")]
    [InlineData(null, "")]
    public void WritesValuesAsTheServerSignsThem(string? value, string written)
    {
        Assert.Equal($"deck%5b0%5d={written}", new RequestForm([new("deck[0]", value)]).ToString());
    }

    [Fact]
    public void SignsAllThatStandsBeforeTheSignature()
    {
        Assert.Equal("1497458013", ZEncode.Encode("abc", ""));

        var form = new RequestForm([new("action", "A.b"), new("name", "Zoë")]);
        const string key = "0123456789abcdef0123456789abcdef";
        form.Sign(key);
        form.Sign(key);

        string[] parts = form.ToString().Split("&timeSeq=");
        Assert.Equal(FormSignature.Sign("action=A.b&name=Zo%c3%ab"u8, key), parts[1]);
        Assert.Equal(FormSignature.Sign(System.Text.Encoding.ASCII.GetBytes($"{parts[0]}&timeSeq={parts[1]}"), key), parts[2]);
    }
}
