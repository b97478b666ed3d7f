namespace LocalServer.Tests.Time;

/// <summary>The machine's clock is wrong for a while. Whatever is at stake then ends as under a right one.</summary>
public sealed class WrongClockTests
{
    private static readonly TimeSpan[] Errors =
    [
        TimeSpan.FromDays(-3), TimeSpan.FromHours(-6), TimeSpan.FromSeconds(-5),
        TimeSpan.FromSeconds(5), TimeSpan.FromHours(2), TimeSpan.FromHours(8),
        TimeSpan.FromDays(360),
    ];

    public static TheoryData<string> Stakes => [.. ClockPlay.Stakes];

    [Theory]
    [MemberData(nameof(Stakes))]
    public async Task ForOneRequestItChangesNothing(string stake)
    {
        string right = await ClockPlay.Run(stake, TimeSpan.Zero, isForSession: false);
        foreach (var error in Errors)
            Assert.Equal((error, right), (error, await ClockPlay.Run(stake, error, isForSession: false)));
    }

    /// <summary>Nobody can tell a server that starts under a clock that is ahead from one that was off for that long.</summary>
    [Theory]
    [MemberData(nameof(Stakes))]
    public async Task FromOneStartToTheNextItIsAnAbsenceAtMost(string stake)
    {
        string right = await ClockPlay.Run(stake, TimeSpan.Zero, isForSession: true);
        foreach (var error in Errors)
        {
            string expected = error < TimeSpan.Zero ? right : await ClockPlay.Run(stake, TimeSpan.Zero, isForSession: true, absence: error);
            Assert.Equal((error, expected), (error, await ClockPlay.Run(stake, error, isForSession: true)));
        }
    }
}
