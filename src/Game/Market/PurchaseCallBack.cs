namespace Torvane;

/// <summary>What the screen that sells hears of a purchase.</summary>
/// <param name="cancel">The player has changed his mind.</param>
/// <param name="transactionId">Binds everything that was granted together.</param>
public readonly record struct PurchaseCallBack(bool success, bool cancel = false, int vipPoint = 0, string transactionId = null);
