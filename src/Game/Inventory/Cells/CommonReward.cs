using System.Globalization;

namespace Game.Inventory.Cells;

/// <summary>A cell that shows a reward: its picture and how many of it. Each view file has the parts that it needs.</summary>
public partial class CommonReward : CommonListItem
{
    public OTA_Texture? ota_icon;
    public Label? number;
    public ViewObject? background;

    /// <summary>A click on a card opens its profile.</summary>
    public bool openCardProfile;

    /// <summary>Shows so many of a thing of one of the types of <see cref="GDS_TYPE"/>.</summary>
    public void SetContentCustomly(int type, int id, int count, bool showNumber = true, bool showBackground = true)
    {
        if (background != null)
            background.Active = showBackground;
        if (number != null)
        {
            number.SetActive(showNumber);
            number.Text = count > 0 ? string.Create(CultureInfo.InvariantCulture, $"x{count}") : "";
        }

        ShowIcon(type, id);
    }

    private void ShowIcon(int type, int id)
    {
        if (ota_icon == null)
            return;
        string name = "", description = "", path = "";
        ResourcePathConfig.ItemPathConfig(type, id, ref name, ref description, ref path);
        if (ResourcePathConfig.IsOTAItem(id))
            ota_icon.SetMiscRes(path);
        else
            ota_icon.SetLocalTexture(path);
    }
}
