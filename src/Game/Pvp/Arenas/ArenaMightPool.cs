namespace Game.Pvp.Arenas;

/// <summary>Shows how full the player's might pool is.</summary>
public sealed class ArenaMightPool : ArenaDialog
{
    public Slider innerBar = null!;
    public Label labelMight = null!;

    /// <summary>Writes the stored might on the side bar's button.</summary>
    public static void ShowOnSideBar(MightPool? pool)
    {
        if (pool != null)
        {
            var button = new SideButtonDataVO("might_pool", "", "", Utils.IntToString(pool.mightPoolCurrent));
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.UPDATE_SIDE_TOOL_BAR, button);
        }
    }

    public void setContent(MightPool? pool)
    {
        if (pool == null)
            return;
        labelMight.Text = $"{Utils.IntToString(pool.mightPoolCurrent)}/{Utils.IntToString(pool.mightPoolMax)}";
        innerBar.Value = pool.mightPoolMax > 0 ? (float)pool.mightPoolCurrent / pool.mightPoolMax : 0;
    }

    public void show() => SetActive(true);
}
