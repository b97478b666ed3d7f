namespace Game.Inventory.Equipment;

/// <summary>A torch for each sacrifice that a class can make.</summary>
public sealed class EquipmentTorches : Component
{
    public const string TORCH_LIGHT = "fireIcon";
    public const string TORCH_DARK = "fireShadow_Icon";

    public List<Sprite> mTorches = [];

    public void SetTorches(int level)
    {
        foreach ((int place, var torch) in mTorches.Index())
            torch.SpriteName = place < level ? TORCH_LIGHT : TORCH_DARK;
    }
}
