namespace Game.Shop.Promotions;

/// <summary>A promotional pop-up.</summary>
public sealed class InterstitialAdsVO : BaseVO
{
    public const int NoCampaign = -1;

    /// <summary>1 or more for one that a trigger has brought; its click is reported by <see cref="triggerID"/>.</summary>
    public int triggerFlag;

    public string triggerID = "";
    public int campaignId;
    public int creativeId;

    /// <summary>The picture, unless <see cref="pic"/> names one.</summary>
    public string adPic = "";

    public string adIconPic = "";
    public string pic = "";
    public string adDesc = "";

    /// <summary>"link" for a web page, "direct" for a module.</summary>
    public string adClickAction = "";

    public string adActionParam = "";

    /// <summary>The button's caption itself.</summary>
    public string adButtonKey = "";

    public int iconPositionX;
    public int iconPositionY;
    public int buttonPositionX;
    public int buttonPositionY;
    public int descPositionX;
    public int descPositionY;
}
