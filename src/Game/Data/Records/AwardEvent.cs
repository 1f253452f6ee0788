/*
 * Carries two amounts, both 0 unless the second constructor sets them.
 */
namespace Torvane;

/// <summary>An event award.</summary>
public class AwardEvent
{
    public int Gold, Crytals;

    public AwardEvent() { }

    public AwardEvent(int gold, int crystals) => (Gold, Crytals) = (gold, crystals);
}
