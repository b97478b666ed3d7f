using System.Numerics;
using Tour;

namespace Game.Tests.Social;

public sealed class ChatPlaceTests
{
    private const float Apart = 15;

    /// <summary>A touch that is meant for the chat mustn't reach a button of the screen, which may cost something.</summary>
    [Theory]
    [InlineData("home.settled", "ChatLines")]
    [InlineData("quest.map", "ChatLines")]
    [InlineData("siege.march", "ChatLines")]
    [InlineData("worldboss.walk", "ChatLines")]
    [InlineData("battleground", "ChatLines")]
    [InlineData("raid.unleashed", "Chat")]
    [InlineData("castle.lord", "Chat")]
    public void TheOpenChatLiesBeforeTheScreen(string stop, string opener)
    {
        var faults = Stop.Find(stop)!.Walk(new TourOptions { WhileOpen = visit => FindInFront(visit.Tap(opener).Wait(1)) });

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    private static IEnumerable<string> FindInFront(Visit visit)
    {
        var chat = visit.Find<ZFChatPanel>().con2;
        var place = chat.GetAll<TouchBox>().Select(box => box.ScreenBox).MaxBy(box => box.Height);
        for (float x = place.Left + 1; x < place.Right; x += Apart)
        {
            for (float y = place.Bottom + 1; y < place.Top; y += Apart)
            {
                if (Pointer.HitTest(new Vector2(x, y)) is { } hit && !hit.IsUnder(chat))
                    return [$"{hit} lies before the chat"];
            }
        }

        return [];
    }
}
