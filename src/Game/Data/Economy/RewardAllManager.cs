namespace Torvane;

/// <summary>
/// Gives a player any kind of reward. It shows nothing: whoever grants shows the reward popup, for what was granted. Kinds that stand for a random
/// pick are resolved by the feature that offers them.
/// </summary>
public static partial class RewardAllManager
{
    /// <summary>One reward and where it comes from.</summary>
    readonly record struct Grant(TypeRewardAll Kind, int Quantity, string Token, TransactionSource Source, DetailSource Detail);

    /// <summary>Whether there is a way to give this kind.</summary>
    public static bool CanGrant(TypeRewardAll type) => rules.ContainsKey(type);

    public static bool UpdateRewardData(int itemType, int quantity, string bindingToken, TransactionSource source, DetailSource detailSource) =>
        UpdateRewardData((TypeRewardAll)itemType, quantity, bindingToken, source, detailSource);

    /// <summary>
    /// Grants a reward; false when the player gets nothing. For skins and items that
    /// can be augmented, an amount of 2 augments them and any other unlocks them.
    /// </summary>
    public static bool UpdateRewardData(TypeRewardAll type, int quantity, string bindingToken, TransactionSource transactionSource, DetailSource detailSource)
    {
        if (!rules.TryGetValue(type, out var grant))
        {
            Log.Error($"{type} reward has not been implement yet!!!!!!!");
            return false;
        }
        if (quantity <= 0)
            return false;
        grant(new(type, quantity, bindingToken, transactionSource, detailSource));
        return true;
    }

    /// <summary>The value of the same name, letter case included, else the first one.</summary>
    public static T Convert<T>(TransactionSource source) where T : struct, Enum => ConvertName<T>(source.ToString());

    public static T Convert<T>(DetailSource source) where T : struct, Enum => ConvertName<T>(source.ToString());

    static T ConvertName<T>(string name) where T : struct, Enum
    {
        if (Enum.TryParse(name, out T converted))
            return converted;
        Log.Error($"{name} has not been implement convert yet!!!!!!!");
        return default;
    }
}
