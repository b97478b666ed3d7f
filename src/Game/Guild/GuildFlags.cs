namespace Game.Guild;

public static class GuildFlags
{
    /// <summary>Shows the flag of a guild or a member.</summary>
    public static void SetFlag(this OTA_Texture picture, int flagId) =>
        picture.SetMiscRes("flag_" + Utils.IntToString(flagId), poolID: AssetPoolId.FLAG);
}
