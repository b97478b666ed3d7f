namespace Game.Home;

/// <summary>What the home screen shows and what runs now.</summary>
[StartupModel(4)]
public partial class HomeProxy() : Proxy(NAME)
{
    public const string NAME = "HomeProxy";

    /// <summary>The last reply; none before the first.</summary>
    public LoadInfoVO? loadInfoVO;
}
