namespace Game.Server;

public static class RequestConsts
{
    /// <summary>The path of all actions that have none of their own.</summary>
    public const string Gateway = "gateway.php";

    public static class ParameterConsts
    {
        /// <summary>The key of the action's name in every request.</summary>
        public const string Action = "action";
    }
}
