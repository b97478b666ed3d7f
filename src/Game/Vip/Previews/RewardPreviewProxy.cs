namespace Game.Vip.Previews;

public sealed class RewardPreviewProxy() : Proxy(ApplicationConstants.MODULE_REWARD_PREVIEW)
{
    /// <summary>The two numbers of "1002_1", each 0 when it is none. Nothing for a text without the "_".</summary>
    public static (int Type, int Id)? SplitEventString(string? key) =>
        key?.Split('_') is [var type, var id, ..] ? (Utils.NumberOf(type) ?? 0, Utils.NumberOf(id) ?? 0) : null;

    public void GetRewardPreview(string? key)
    {
        if (SplitEventString(key) is var (type, id))
            GetRewardPreview(type, id);
    }

    public void GetRewardPreview(int eventType, int eventId) =>
        Ask<PreviewBaseVO>(
            "PreviewRewardConfigService.getRewardConfig",
            new() { ["eventType"] = Utils.IntToString(eventType), ["eventId"] = Utils.IntToString(eventId) },
            reply =>
            {
                if (reply.RewardRareConfig != null)
                    SendNotification(ApplicationConstants.REWARD_PREVIEW_SHOW, reply);
                else
                    ConfirmationExtension.Tell("error.10947");
            });
}
