namespace Game.GuildWar.Walks;

/// <summary>One reason for feats, and how many it brought.</summary>
public sealed class GVGBattleResultItemView : Component
{
    public Label mResultTxt = null!;
    public Label mResultDesc = null!;
    public Label mScore = null!;

    public void SetContent(string titleKey, string descriptionKey, int score)
    {
        mResultTxt.Text = DataStr.getString(titleKey);
        mResultDesc.Text = DataStr.getString(descriptionKey);
        mScore.Text = Utils.IntToString(score);
    }
}
