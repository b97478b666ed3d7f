using LocalServer.Guild;
using LocalServer.Guild.Raids;

namespace Game.Tests.Guild;

public sealed class LostAnswerTests : GuildClientTest
{
    [Fact]
    public void AFoundersFirstRaidReachesItsLootThoughEveryAnswerIsLostOnce()
    {
        EnterGate();
        Tap("Create");
        var form = See<GuildCreateView>();
        form.nameInput.Text = "Teapots";
        TapAndRetry("createGuild", form.createButton.Object.Name);
        See<GuildEditCrestView>();
        Tap("SaveCrest");
        TapAndRetry("editCrest", "Cheer");
        See<GuildMainView>();
        Tap("BossTab", "EnterRaids");
        See<MapListItemView>();
        Tap("The Deep Pits");
        See<GuildBossListItem>();
        TapAndRetry("unleashBoss", "Unleash");
        See<GuildBossView>();
        ChangePlayer(player => GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!.Boss.Health = 1);
        Game.Step(1);
        TapAndRetry("battle", "Level1");
        TapAndRetry("roll", "Roll");
        Game.WaitFor(() => All<GuildBossResultMemberView>().Exists(row => row.rewardsList.Cells.Count > 0), 30);

        Assert.Equal(1, ReadRaids(raids => raids.Latest!.Raiders.Count(raider => raider.Wins.Values.Sum() == 1)));
        Assert.Equal(2, ReadRaids(raids => raids.Scrolls));
    }

    private void TapAndRetry(string method, string target)
    {
        Server.Trouble.Cut("GuildService." + method, times: 1);
        Game.Tap(target);
        Game.WaitFor("The line went quiet. Try again?", 40);
        Game.Step(0.5f);
        Tap("OK");
        Game.Step(1);
    }

    private T ReadRaids<T>(Func<GuildRaids, T> read) => Server.Do(turn => read(turn.Find<GuildRaids>(StoredGuild!.Id)!));
}
