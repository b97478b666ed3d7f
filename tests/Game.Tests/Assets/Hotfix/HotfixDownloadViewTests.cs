namespace Game.Tests.Assets.Hotfix;

public sealed class HotfixDownloadViewTests : ContentTest
{
    [Fact]
    public void AFileThatIsMissingDoesNotHoldTheBootUp()
    {
        Serve("second");
        var boot = new Ear();
        ApplicationFacade.Instance.RegisterMediator(boot);
        var view = Stage.Show("Views/HotfixDownloadView").Get<HotfixDownloadView>()!;

        view.HotfixConfigHandler([
            new ConfigCell { Url = Address("first"), MD5 = new string('a', 32), Size = 1_048_576 },
            new ConfigCell { Url = Address("second"), MD5 = new string('b', 32), Size = 524_288 },
        ]);
        Assert.Equal(["0", "/ 1.5 MB"], Stage.Texts);
        Stage.WaitFor(() => boot.HasHeard);

        Assert.Equal(["first", "second"], Asked);
        Assert.Equal("1.5", view.lab_curSize.Text);
    }

    private sealed class Ear() : Mediator("boot")
    {
        public bool HasHeard { get; private set; }

        public override IList<string> ListNotificationInterests() => [ApplicationFacade.SERVER_TIME_LOADED];

        public override void HandleNotification(INotification notification) => HasHeard = true;
    }
}
