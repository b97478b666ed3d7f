using Game.Tests.Home.Tutorial;

namespace Game.Tests.Login;

public sealed class FirstVisitTests : TutorialTest
{
    [Fact]
    public void ANewPlayerComesHomeAndTeachesTheGameTheirLanguage()
    {
        ArriveAsGuest();
        ReadStory();
        Join(ClanType.ZIDAR);
        Game.WaitFor(() => Speaks);
        FollowMaud();
        Game.WaitFor(() => FTEProxy.IsStageComplete(0));
        Game.Step(3);
        string player = ApplicationVO.uid!;

        TapMenu("home");
        Game.Step(3);
        Game.Tap("Settings");
        Game.Step(1);
        Game.Tap("Language");
        Game.Tap("Deutsch");
        Game.Tap("Speak it");
        Game.WaitFor("Das Spiel startet neu");
        Game.Tap("OK");
        WaitForHome();

        Game.WaitFor("Geschenke");
        AssertFree();
        Assert.Equal((player, ClanType.ZIDAR), (ApplicationVO.uid, PlayerInfoProxy.GetPlayerInfo()!.clan));
    }
}
