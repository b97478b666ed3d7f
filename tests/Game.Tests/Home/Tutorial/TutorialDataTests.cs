using LocalServer.World;

namespace Game.Tests.Home.Tutorial;

/// <summary>What the tutorial's configuration names must exist.</summary>
public sealed class TutorialDataTests
{
    [Fact]
    public void AllThatStepsNameExists()
    {
        Host.Furnishing.Install();
        var config = Json.Read<FTEConfigVO>(Resources.Text("FTE/FTEConfig")!)!;
        List<FTEStepVO> steps = [.. config.stages!.SelectMany(stage => stage.steps!)];
        string[] texts =
        [
            .. steps.Select(step => step.hintMsg!), .. steps.SelectMany(step => step.hintMsgSupplement ?? []),
            .. steps.Select(step => step.currencytitle!), .. steps.SelectMany(step => step.hintcurrency ?? []).Select(entry => entry.Split('-')[1]),
        ];
        string[] answers =
        [
            .. config.stages!.Select(stage => stage.serverData).Concat(steps.Select(step => step.serverData))
                .SelectMany(files => files?.Values.SelectMany(names => names) ?? []),
        ];
        var namesInAnswers = answers.SelectMany(name => Resources.Text("FTE/ServerData/" + name)!.Split('"')).Where(part => part.StartsWith('@'));
        texts = [.. texts, .. namesInAnswers.Select(key => key[1..])];
        foreach (string language in TextBook.Languages)
        {
            var book = new TextBook(language);
            Assert.All(texts.Where(key => !string.IsNullOrEmpty(key)), key => Assert.NotNull(book.Find(key)));
        }

        Assert.All(answers, name => Assert.True(Json.TryRead(Resources.Text("FTE/ServerData/" + name)!, out Dictionary<string, BaseVO>? answer)
            && Assert.Single(answer!).Value.success, name));
        Assert.Equal(steps.Count, steps.Select(step => step.stepID).Distinct().Count());
        Assert.All(steps, step => Assert.NotEmpty(step.triggerEvents!));
    }
}
