namespace Game.GuildWar.Bases;

/// <summary>The open drop-down dialogs of a screen, one of each name at most. It is shown while there is any.</summary>
public sealed class DropDownHost : Component
{
    // The depth of the n-th open dialog is -(depth + n * step).
    public float depth;
    public float step;

    private readonly Dictionary<string, DropDownItem> open = [];

    public bool IsEmpty => open.Count == 0;

    public T? Find<T>() where T : DropDownItem => open.Values.OfType<T>().FirstOrDefault();

    /// <summary>A new dialog, to be filled and dropped; null when one of its name is open.</summary>
    public T? Add<T>(T template, GvGBuildingData? building) where T : DropDownItem
    {
        if (open.ContainsKey(template.GetName()))
            return null;

        SetActive(true);
        var dialog = template.Copy(Object, new Vector3(0, 0, -depth - step * (open.Count + 1)));
        dialog.SelectedBuildingData = building;
        dialog.popFinishHandler += Close;
        open[dialog.GetName()] = dialog;
        return dialog;
    }

    public void Clear()
    {
        foreach (var dialog in open.Values.ToList())
            Close(dialog);
    }

    private void Close(DropDownItem dialog)
    {
        open.Remove(dialog.GetName());
        dialog.Object.Destroy();
        SetActive(!IsEmpty);
    }
}
