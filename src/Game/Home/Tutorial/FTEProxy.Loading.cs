namespace Game.Home.Tutorial;

// The configuration, "FTE/FTEConfig", and the answers that it names, in "FTE/ServerData".
public partial class FTEProxy
{
    /// <summary>Reads the stages. What can't be read is logged, and what was read before it stays.</summary>
    public void InitStage(string fileName)
    {
        if (Resources.Text("FTE/" + fileName) is not { } text)
            return;
        if (!Json.TryRead(text, out FTEConfigVO? config))
        {
            Log.Error($"The tutorial FTE/{fileName} can't be read: {Json.LastError}");
            return;
        }

        configVO = config;
        try
        {
            foreach (var stage in config?.stages ?? [])
                ReadAnswers(stage);
        }
        catch (FormatException exception)
        {
            Log.Exception(exception, $"The tutorial's answers of FTE/{fileName}");
        }
    }

    private static void ReadAnswers(FTEStageVO stage)
    {
        if (stage.serverData == null)
            return;
        ReadAnswers(stage.serverData, stage.stageServerData);
        foreach (var step in stage.steps ?? [])
        {
            if (step.serverData != null)
                ReadAnswers(step.serverData, step.stepServerData);
        }
    }

    private static void ReadAnswers(Dictionary<string, List<string>> files, Dictionary<string, Dictionary<string, string>> answers)
    {
        foreach ((string clan, var names) in files)
        {
            var ofClan = answers[clan] = [];
            foreach (string name in names)
            {
                if (Resources.Text("FTE/ServerData/" + name) is not { } text)
                    continue;
                (string action, string answer) = SplitAnswer(text.Trim(), name);
                if (!ofClan.TryAdd(action, answer))
                    throw new FormatException($"{name} answers {action}, which has an answer already");
            }
        }
    }

    /// <summary>A file holds one member: the action's name, and the answer as its value.</summary>
    private static (string Action, string Answer) SplitAnswer(string text, string name)
    {
        string[] parts = text.Split('"', 3);
        int colon = parts.Length == 3 ? parts[2].IndexOf(':') : -1;
        return colon >= 0
            ? (parts[1], parts[2][(colon + 1)..^1].Trim())
            : throw new FormatException($"{name} has no answer");
    }

    /// <summary>Leaves out the steps of other variants.</summary>
    private void TrimFTEDic()
    {
        foreach (var stage in configVO?.stages ?? [])
        {
            stage.steps = [.. (stage.steps ?? []).Where(step => step.fte_350 == -1 || step.fte_350 == _fte_350)];
            stages.Add(new FTEStage(this, stage));
        }
    }
}
