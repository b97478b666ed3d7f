namespace Game.Tests.Home.Tutorial;

/// <summary>The guide's box is as large as its step says, so the words have to fit in every language.</summary>
public sealed class GuideBoxTests : ClientTest
{
    private const float Foot = 14;

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void AllWordsFitTheirBox(string language)
    {
        Preferences.SetString(PlayerSettingsProxy.APP_LANG, language);
        GoHome();
        var view = World.Root.GetInChildren<FTEContextView>(hiddenToo: true)!;
        view.SetActive(true);
        var text = view.guideText.Get<Label>()!;
        var tooLong = new List<string>();
        foreach (var step in Model<FTEProxy>()!.configVO!.stages!.SelectMany(stage => stage.steps!)
            .Where(step => !string.IsNullOrEmpty(step.hintMsg)))
        {
            view.Reset();
            view.SetLayout(step);
            text.Text = string.Join('\n', new[] { step.hintMsg! }.Concat(step.hintMsgSupplement ?? []).Select(DataStr.getString));
            float missing = text.PixelSize.Y + Foot - (text.LocalPosition.Y + view.contentBG.LocalScale.Y / 2);
            if (missing > 0)
                tooLong.Add($"{step.stepID} {missing}");
        }

        view.Reset();
        view.SetActive(false);
        Assert.Equal([], tooLong);
    }
}
