namespace Game.Tests.Home.Talks;

public sealed class NpcDialogTests : ClientTest
{
    private const string Speaker = """ "stringId": "fte.home.owl", "who": { "type": "npc", "imgID": 1, "id": 1 } """;
    private const string Gems = """{ "type": 3, "subtype": 6, "count": 50 }""";

    [Fact]
    public void TheBoxShowsFourRewardsAndClosesAroundTheTextWithoutAny()
    {
        GoHome();
        var dialog = Resources.Template<NpcDialogView>("Views/NpcDialogView")!.Copy(MainContainer.instance!.RootPanel.Object, new(640, -360, -100));
        bool isRead = false;
        dialog.eventHandler = answer => isRead = answer;

        dialog.SetContent(Json.Read<TalkVO>($$"""
            { {{Speaker}}, "reward": { "card": [{ "imgID": 92 }, { "imgID": 85 }], "extra": [{{Gems}}, {{Gems}}, {{Gems}}] } }
            """)!);
        float withRewards = dialog.dynamicBG.LocalScale.Y;
        Game.Step(0.5f);
        Game.Tap(dialog.msgTile.Text);
        Game.WaitFor("She came in through the window", seconds: 0.1f);
        Assert.Equal("Maud of the Keys", dialog.msgTile.Text);
        Assert.Equal([false, false, true, true], dialog.itemCount.Select(count => count.Object.Shown));

        dialog.SetContent(Json.Read<TalkVO>($$"""{ {{Speaker}} }""")!);
        Assert.False(dialog.rewardRoot.Shown);
        Assert.True(dialog.dynamicBG.LocalScale.Y < withRewards);
        Game.Step();
        Game.Tap("OK");
        Assert.True(isRead);
    }
}
