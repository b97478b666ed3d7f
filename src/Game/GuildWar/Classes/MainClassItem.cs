namespace Game.GuildWar.Classes;

/// <summary>A class to choose, by its position in the order in which lists show them.</summary>
public class MainClassItem : Component
{
    private static readonly string[] ID_NAME = ["warrior", "ranger", "mage", "monk"];

    public Label lblName = null!;
    [SetByCode] public Action<int>? clickAction;

    public int classId { get; private set; }

    public void SetClass(int position)
    {
        classId = position;
        lblName.Text = DataStr.getString("class.name." + ID_NAME[position]);
    }

    private void OnItemClick() => clickAction?.Invoke(classId);
}
