namespace Game.Server;

public static class RequestConsts
{
    public static class ParameterConsts
    {
        /// <summary>The key of the action's name in every request.</summary>
        public const string Action = "action";
    }
}
