namespace Game.Asleep.Widgets.Lists;

/// <summary>What a screen wants to remember with an entry of a list.</summary>
public sealed class CustomDataComponent : Component
{
    public int n_index;
    public int n_value1;
    public int n_value2;
    public string strValue = "";

    public static CustomDataComponent Get(ViewObject obj) => obj.GetOrAdd<CustomDataComponent>();
}
