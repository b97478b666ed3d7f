namespace Desktop.Tests;

public class SystemLibrariesTests
{
    [Theory]
    [InlineData("", true, "ICU, OpenSSL, fontconfig, libXext, libXrandr")]
    [InlineData("libicuuc.so.72 libssl.so.1.1", false, "fontconfig")]
    [InlineData("libicuuc.so.76 libssl.so.3 libfontconfig.so.1", false, null)]
    public void AllThatIsMissingIsNamedInOneLine(string files, bool isOnX, string? missing)
    {
        string? complaint = SystemLibraries.Complain(files.Split(' ').Contains, isOnX);

        Assert.Equal(missing, complaint?.Split(": ")[1].Split(". ")[0]);
        Assert.DoesNotContain('\n', complaint ?? "");
    }
}
