namespace Game.Ui.Lists;

/// <summary>Centres the nearest entry of a scrolling list after each drag and tells which one it is.</summary>
public sealed class CentreOnChild : CentringList
{
    private const float UsualStrength = 8f;

    /// <summary>Is told of the entry in the middle, with a <see cref="CenterInfo"/>.</summary>
    public ViewObject? MsgTarget;

    [Calls(nameof(MsgTarget))] public string FunName = "";

    /// <summary>Centres an entry by its place in the list.</summary>
    public void MoveIndex(int nIndex) =>
        CentreOn(nIndex >= 0 && nIndex < Object.Children.Count ? Object.Children[nIndex] : null, UsualStrength);

    /// <summary>Tells which entry stands in the middle.</summary>
    public void DragOver()
    {
        if (MsgTarget.IsAlive() && FunName.Length > 0 && FindMiddle() is { Name.Length: > 0 } entry)
            MsgTarget.Send(FunName, new CenterInfo(entry.Index, entry.Name));
    }

    protected override ViewObject? Choose(Vector3 aim) => Nearest(aim, 0, Object.Children.Count);

    protected override void OnFinished()
    {
        base.OnFinished();
        DragOver();
    }

    public sealed record CenterInfo(int index, string name);
}
