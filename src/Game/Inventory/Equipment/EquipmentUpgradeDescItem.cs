namespace Game.Inventory.Equipment;

/// <summary>One bonus of a piece, now and a level higher.</summary>
public sealed class EquipmentUpgradeDescItem : Component
{
    public Label labelTitle = null!;
    public Label labelCurEffect = null!;
    public Label labelNextEffect = null!;

    public void SetContent(string title, string curEffect, string nextEffect)
    {
        labelTitle.Text = title;
        labelCurEffect.Text = curEffect;
        labelNextEffect.Text = nextEffect;
    }
}
