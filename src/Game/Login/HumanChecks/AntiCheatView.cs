namespace Game.Login.HumanChecks;

/// <summary>Six pictures, of which the player chooses the one that the question names.</summary>
public sealed class AntiCheatView : BaseView
{
    public const string ATLAS_ASSETBUNDLE_PATH = "atlas/" + AtlasName + AssetBundlePathHelper.Extension;

    private const string AtlasName = "AntiCheatAtlas";
    private const int AUTO_ANSWER_TIME = 30;

    public Label lab_questionDes = null!;
    public Sprite[] spr_icons = [];
    public ViewObject trans_highlight = null!;
    public CountDown countDown = null!;

    /// <summary>All pictures together; hidden until they are there.</summary>
    public ViewObject content = null!;

    /// <summary>The chosen place, from 0.</summary>
    private int curSelected = -1;

    public bool HasPictures { get; private set; }

    public override void InitView()
    {
        for (int i = 0; i < spr_icons.Length; i++)
        {
            int place = i;
            TouchEvents.Of(spr_icons[i]).Click = _ => Select(place);
        }

        content.Active = false;
        AssetBundleDownloader.RequestAssetBundle(AssetBundlePathHelper.GetPathFromRoot(ATLAS_ASSETBUNDLE_PATH, false), TakePictures);
    }

    public void SetContent(QuestionVO question)
    {
        lab_questionDes.Text = DataStr.getString("anticheat.question." + Utils.IntToString(question.questionType));
        for (int i = 0; i < spr_icons.Length; i++)
            spr_icons[i].SpriteName = Utils.IntToString(question.questionIcons[i]);
        Select(0);
        countDown.SetCountDown(AUTO_ANSWER_TIME, _ => DoAnswer());
    }

    public void DoAnswer() => SendMsg(EventVO.ANSWER, curSelected + 1);

    private void Select(int place)
    {
        curSelected = place;
        trans_highlight.LocalPosition = trans_highlight.LocalPosition with
        {
            X = spr_icons[place].LocalPosition.X,
            Y = spr_icons[place].LocalPosition.Y,
        };
    }

    private void TakePictures(Bundle bundle)
    {
        if (!this.IsAlive() || Pictures.FindAtlas(AtlasName) is not { } atlas || bundle.Texture(bundle.MainAsset) is not { } sheet)
        {
            bundle.Unload();
            return;
        }

        atlas.Replacement = sheet;
        foreach (var icon in spr_icons)
            icon.Atlas = atlas;
        content.Active = HasPictures = true;
        bundle.Unload(keepsAssets: true);
    }
}
