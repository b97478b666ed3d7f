using Game.Tests.Base;

namespace Game.Tests.App;

public sealed class AppPauseCommandTests : ClientTest
{
    private readonly FakeNative device = new(_ => null);

    public AppPauseCommandTests()
    {
        NativeLayer.Register("com.zenfold.lab.gcm.ZCommonUtilities", device);
        GoHome();
        var player = PlayerInfoProxy.GetPlayerInfo()!;
        (player.curAP, player.curBP, player.monthEndSec) = (player.maxAP, player.maxBP, 0);
        Model<HomeProxy>()!.loadInfoVO = new LoadInfoVO { fixTime = Clock.RealTime };
    }

    [Fact]
    public void RemindersGoOutEarliestFirstAndReplaceTheOldOnes()
    {
        var home = HomeData!;
        (home.sec2CeStart, home.sec2GvgBattle, home.sec2TowerEndurance, home.sec2GvgReward) = (500, 40, 30, 31);
        var player = PlayerInfoProxy.GetPlayerInfo()!;
        (player.curAP, player.maxAP, player.recoverAP, player.recoverAPSpeed) = (7, 10, 20, 100);
        player.fixData.updateTime = Clock.RealTime;

        Assert.Equal("cancel 31 40 221 500", Pause());
        Assert.Equal("cancel 31 40 221 500", Pause());
    }

    [Fact]
    public void ASwitchedOffReminderIsLeftOut()
    {
        HomeData!.sec2CeStart = 500;
        Model<PlayerSettingsProxy>()!.PushCEStart = false;
        Assert.Equal("cancel", Pause());
    }

    private string Pause()
    {
        device.Calls.Clear();
        World.Pause(true);
        return string.Join(' ', device.Calls.Select(call => call.Method == "CancelAllNotification" ? "cancel" : $"{call.Arguments[1]}"));
    }
}
