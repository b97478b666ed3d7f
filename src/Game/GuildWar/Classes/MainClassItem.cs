namespace Game.GuildWar.Classes;

/// <summary>A class to choose from a list in the order of <see cref="ID_NAME"/>.</summary>
public sealed class MainClassItem : Component
{
    public static readonly IReadOnlyList<string> ID_NAME = ["warrior", "ranger", "mage", "monk"];

    public OTA_Texture? icon;
    public Label lblName = null!;

    /// <summary>Hears the item's place.</summary>
    [SetByCode] public Action<int>? clickAction;

    /// <summary>The place from 0; <see cref="ClassesMediator.GetClassIndex"/> of the next number is the class's id.</summary>
    public int classId { get; private set; }

    public void SetClass(int position)
    {
        classId = position;
        lblName.Text = DataStr.getString("class.name." + ID_NAME[position]);
    }

    public void OnItemClick() => clickAction?.Invoke(classId);
}
