namespace Torvane;

/// <summary>What a kind of battle may forbid its enemies.</summary>
enum EnemyTrick
{
    Dive, Leap, Shield,
    /// <summary>It bursts into bullets as it goes.</summary>
    Burst,
    /// <summary>It changes places with others.</summary>
    Swap,
    /// <summary>It leaves something in the field that hurts.</summary>
    LeaveHazards,
    /// <summary>It brings forth others.</summary>
    Breed,
    /// <summary>Bosses block, heal and grow.</summary>
    Defend,
}
