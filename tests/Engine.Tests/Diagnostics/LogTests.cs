namespace Engine.Tests.Diagnostics;

public sealed class LogTests
{
    [Theory]
    [InlineData("\u001b[2Jgone\a\r\u009b31m", " [2Jgone   31m")]
    [InlineData("Fault:\n\tat Müller 旅", "Fault:\n\tat Müller 旅")]
    public void WhatIsQuotedDoesNotSteerTheTerminal(string text, string plain) => Assert.Equal(plain, Log.Plain(text));
}
