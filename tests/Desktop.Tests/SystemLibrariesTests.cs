namespace Desktop.Tests;

public sealed class SystemLibrariesTests
{
    [Theory]
    [InlineData("", true, false, "ICU, OpenSSL, fontconfig, libXext, libXrandr")]
    [InlineData("libicuuc.so.72 libssl.so.1.1 libEGL.so.1 libxkbcommon.so.0", false, true, "fontconfig, libwayland-cursor, libwayland-egl")]
    [InlineData("libicuuc.so.76 libssl.so.3 libfontconfig.so.1", true, true, null)]
    public void AllThatIsMissingIsNamedInOneLine(string files, bool hasX, bool hasWayland, string? missing)
    {
        string? complaint = SystemLibraries.Complain(files.Split(' ').Contains, hasX, hasWayland);

        Assert.Equal(missing, complaint?.Split(": ")[1].Split(". ")[0]);
        Assert.DoesNotContain('\n', complaint ?? "");
    }
}
