using System.Globalization;

namespace Game.Cards.Reveals;

/// <summary>Equipment or an item that the player has just got.</summary>
public class NewReward : Component
{
    public OTA_Texture picture = null!;
    public Label nameLabel = null!;
    public Label countLabel = null!;

    public void SetContent(QuestRewardNewVO reward)
    {
        if ((reward.equip ?? reward.extra) is not { } thing)
            return;

        bool isEquipment = reward.equip != null;
        int id = reward.equip?.id ?? thing.subtype;
        string name = "", description = "", icon = "";
        ResourcePathConfig.ItemPathConfig(isEquipment ? GDS_TYPE.T_EQUIPMENT : thing.type, id, ref name, ref description, ref icon);
        if (ResourcePathConfig.IsOTAItem(id))
            picture.SetMiscRes(icon);
        else
            picture.SetLocalTexture(icon);
        nameLabel.Text = name;
        int count = Math.Max(reward.count, thing.count);
        countLabel.Text = count > 1 ? string.Create(CultureInfo.InvariantCulture, $"x{count:N0}") : "";
    }
}
