namespace Torvane;

/// <summary>The subscriptions that the player has and is offered.</summary>
[StandIn]
public static partial class ClientSubscriptionManager
{
    public static SubscriptionState showSubscription;
}
