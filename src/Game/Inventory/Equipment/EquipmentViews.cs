namespace Game.Inventory.Equipment;

internal static class EquipmentViews
{
    /// <summary>Makes one of the views that aren't needed before the player asks for them.</summary>
    public static T Make<T>(string name) where T : Component
    {
        var template = Resources.Template("Prefabs/Equipment/" + name)!;
        return template.Copy(MainContainer.instance!.RootPanel.Object, new Vector3(0, 0, template.LocalPosition.Z)).Get<T>()!;
    }
}
