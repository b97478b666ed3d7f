using System.Globalization;

namespace Game.Quests;

/// <summary>A length of time for which the server plays on, and the two items that it costs.</summary>
public abstract class PlanRow : Component
{
    public Label sweepTime = null!;
    public ItemIcon item1Icon = null!;
    public ItemIcon item2Icon = null!;
    public Label item1Num = null!;
    public Label item2Num = null!;
    public ViewObject selectedFrame = null!;

    protected void Show(int seconds, (int Id, int Count) first, (int Id, int Count) second)
    {
        sweepTime.Text = (seconds / (float)Utils.secondsPerHour).ToString("0.00", CultureInfo.InvariantCulture) + "H";
        item1Icon.ShowItem(first.Id);
        item2Icon.ShowItem(second.Id);
        Utils.SetLabel(item1Num, first.Count);
        Utils.SetLabel(item2Num, second.Count);
    }
}
