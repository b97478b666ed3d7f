using System.Diagnostics;
using System.Text.Json;

namespace Desktop.Tests;

/// <summary>A new player with a mouse, who has never seen the game and touches what asks for it.</summary>
public sealed class FirstBattleTests
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(9);

    // What the tutorial points at and what closes a window come first, then the ways on, then what was tried least.
    private static readonly string[] Tempting =
    [
        "highLightPrefab", "holeMaskPrefab", "closeButton", "ClosePoints", "I agree", "Play as a guest", "Choose", "OK", "Continue", "Skip",
        "Next area", "Fight", "Walk on",
    ];

    private static readonly string[] Dull =
        [
            "Back", "Details", "Home", "Leave", "Areas", "cardPrefab", "ChatLines",
            "ExpandButton", "ChatToggle", "group", "btnBuyMore", "dragCollider", "objAP", "objBP",
        ];

    [Fact]
    public void ANewPlayerClicksTheirWayThroughTheFirstBattle()
    {
        using var screen = new VirtualScreen(1280, 720);
        using var program = new RunningProgram(screen, "--tell");
        var before = new Seen();
        int moves = 0;
        var clicked = new List<string>();
        string Word(Place place) => place.Text is "" or { Length: > 20 } ? place.Name : place.Text;
        long start = Stopwatch.GetTimestamp();
        program.WaitFor(() => program.LastWords != "");
        // Beginners of Zidar lose it once in some 300 games.
        while (Look(program) is var now && !now.Texts.Exists(static text => text is "Victory" or "Defeat"))
        {
            Assert.True(
                Stopwatch.GetElapsedTime(start) < Patience,
                $"No battle came to its end. After clicks on {string.Join(", ", clicked)} the screen shows: {string.Join(" | ", now.Texts)}");
            var places = now.Places.Where(static place => Rank(place, Dull) < 0).OrderBy(static place => (uint)Rank(place, Tempting))
                .ThenBy(place => Rank(place, Tempting) < 0 ? clicked.Count(word => word == Word(place)) : 0).ToList();
            // Whoever gets no answer tries the next thing.
            moves = places.SequenceEqual(before.Places) ? moves + 1 : 0;
            before = now with { Places = places };
            if (places.Count > 0)
            {
                var place = places[moves % places.Count];
                clicked.Add(Word(place));
                program.Click(place.X, place.Y);
            }

            Thread.Sleep(300);
        }

        program.Quit();
    }

    private static Seen Look(RunningProgram program) => JsonSerializer.Deserialize<Seen>(program.LastWords, JsonSerializerOptions.Web)!;

    /// <summary>Its place among these names and texts, or -1.</summary>
    private static int Rank(Place place, string[] words) => Array.FindIndex(words, word => word == place.Name || word == place.Text);

    private sealed record Seen
    {
        public List<string> Texts { get; init; } = [];

        public List<Place> Places { get; init; } = [];
    }

    private sealed record Place
    {
        public string Name { get; init; } = "";

        public string Text { get; init; } = "";

        public int X { get; init; }

        public int Y { get; init; }
    }
}
