using LocalServer.Players;
using LocalServer.Upgrades;

namespace Game.Tests.Upgrades;

public sealed class PrayerTests : ClientTest
{
    private static PrayerDataVo Prayer => Model<CardPrayerProxy>()!.prayerDataVo!;

    [Fact]
    public void GuildMatesLightTheMissingCandlesAndTheCardIsCollected()
    {
        var view = Enter();
        int card = Prayer.prayCardId;
        Assert.False(view.imgBtn_collectCard.isEnabled);

        Game.Tap("Invite");
        for (int i = 0; i < 2; i++)
        {
            Game.Step(1);
            Confirm(World.Root.GetAll<MembersItemView>().First(row => Game.CanTouch(row.imgBtn_invite.Object)).imgBtn_invite);
        }

        Assert.DoesNotContain(World.Root.GetAll<MembersItemView>(), row => row.imgBtn_invite.isEnabled);
        Game.Key(Key.Escape);
        Game.WaitFor("5 / 5", seconds: 90);
        Game.Tap("Collect");
        Game.WaitFor(() => !Prayer.IsPraying());

        ChangePlayer(player => Assert.Equal((card, 0), (player.Section<CardCollection>().Cards[^1].Id, player.Section<CardPrayer>().CardId)));
    }

    [Fact]
    public void ACandleForAGuildMateCountsOnce()
    {
        Enter();
        var row = World.Root.GetAll<PrayerInviteListItemView>().First(one => one.imgBtn_Invite.Object.Shown);
        int asker = row.PlayerUid, candles = Prayer.prayTimes, waiting = HomeData!.prayBeInvited = 3;

        Confirm(row.imgBtn_Invite);
        Assert.Equal((candles - 1, waiting - 1), (Prayer.prayTimes, HomeData.prayBeInvited));

        Send(ApplicationFacade.MODULE_PRAYER_PRAYER_FOR_OTHER, asker);
        Game.WaitFor(DataStr.getString("error.14026"));
        ChangePlayer(player => Assert.Equal(1, player.Turn.Other(asker).Section<CardPrayer>().Lit));
    }

    [Fact]
    public void WhoHasNoGuildIsToldToJoinOne()
    {
        GoHome();
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_PRAYER_ENTER);
        Game.Step(1);
        Assert.DoesNotContain("Stop", Game.Texts);
        Model<CardPrayerProxy>()!.SendChooseCard(new PrayCardItemVo { cardId = 35, candleMax = 5 });
        Game.WaitFor("Stop");
        Game.Tap("Invite");
        Game.WaitFor(DataStr.getString("error.14027"));
    }

    [Fact]
    public void TheBackKeyClosesAWindowAndThenLeadsHomeFromTheHallToo()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_EVOLVE_HOME);
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_PRAYER_ENTER);
        Game.Step(1);
        Game.Tap("PrayedCard");
        Game.WaitFor(() => World.FindComponent<PrayerCardsView>() != null);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_PRAYER, Model<ModuleStackProxy>()!.PeekModule());
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Model<ModuleStackProxy>()!.PeekModule());
    }

    private CardPrayerView Enter()
    {
        GoHome();
        Server.Reach("prayer.running", int.Parse(ApplicationVO.uid!, System.Globalization.CultureInfo.InvariantCulture));
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_PRAYER_ENTER);
        Game.WaitFor("3 / 5");
        Game.Step(1);
        return World.FindComponent<CardPrayerView>()!;
    }

    private void Confirm(PictureButton button)
    {
        Game.Tap(button);
        Game.Step(0.5f);
        Game.Tap("OK");
        Game.Step(1);
    }
}
