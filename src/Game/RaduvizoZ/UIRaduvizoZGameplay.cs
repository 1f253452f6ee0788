namespace Torvane;

/// <summary>The screen of the roguelite mode, with the cards of a level-up.</summary>
[StandIn]
public partial class UIRaduvizoZGameplay : Component
{
    public static UIRaduvizoZGameplay instance;

    public List<UIRaduvizoZCard> Cards = [];

    public bool IsShowingCards => false;

    public void OnChooseCard(RaduvizoZSkill skill) { }
}
