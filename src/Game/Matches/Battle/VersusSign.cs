/*
 * Builds a hidden sheet that plays its whole show whenever it is enabled. The players are taken
 * from the battle's panels and split into two columns, which glide in from both sides around a
 * shrinking "VS" and out again, while the goal of the match stands below. A timer then hides the
 * sheet.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>At the start of a match, for two seconds: who flies against whom. What decides the match stays until it is read, or somebody fires.</summary>
sealed class VersusSign : Component
{
    const float Comes = 0.35f, Stays = 2.2f, FirstShots = 6, Far = 620, Aside = 190;

    /// <summary>Shown, it begins.</summary>
    public static Sheet Build() => new Sheet("Versus") { new VersusSign() }.Sized(720, 400).At(0, -20).Hidden();

    protected override void OnEnabled()
    {
        var battle = PvPGameManager.pvpInstance;
        if (battle == null)
            return;
        var sheet = Host.Get<Sheet>();
        var mates = battle.Mode.HasTeams ? 2 : 1;
        // Positions below mates are the own side: 0 alone, or 0 and 1 in teams. A side without
        // players is an empty lookup group, not an error.
        var players = battle.playerInGames.Where(static panel => panel.playerData != null).ToLookup(panel => panel.Position < mates,
            static panel => panel.playerData);
        Glide(Side(players[true], Ink.Cyan), -1);
        Glide(Side(players[false], Ink.Rival), 1);
        var versus = new Label("VS", 96, Ink.Gold, 200, 130) { Outline = 5 };
        sheet.Add(versus);
        var goal = "";
        if (PvPGameFlowHandler.Instance.Config is { } config)
        {
            // A running multiverse mode replaces the usual goal of the match type.
            goal = PvpMultiverseManager.instanceExists && PvpMultiverseManager.Instance.PvpMultiverseModeType is not PvpMultiverseModeType.None and var rule
                ? PanelVoteMultiverse.About(rule)
                : DuelKind.Of(config.pvpType).Goal;
            // Added before the label is made, and counted in the reading time below.
            if (config.pvpType == PVPType.PVPArena)
                goal += "\n" + Text("txt_arena_stake");
            sheet.Add(new Label(goal, 32, width: 660, height: 130, wrap: true) { Outline = 3 }.At(0, -250));
        }
        versus.Transform.ScaleTo(1, Comes).From(3).With(Ease.OutBack);
        versus.FadeTo(0, Comes).Delay(Stays);
        // At least 2.55 seconds, so that the way out (2.2 + 0.35) can end, and at most 6, however
        // long the goal.
        After(Math.Clamp(TimeToRead(goal), Comes + Stays, FirstShots), () => Host.SetActive(false));

        // With way 1 a column comes from 620 to 190 and later returns; -1 mirrors that on the
        // left.
        void Glide(Column side, int way)
        {
            sheet.Add(side);
            side.Rect.AnchoredMoveXTo(way * Aside, Comes).From(way * Far).With(Ease.OutCubic);
            side.Rect.AnchoredMoveXTo(way * Far, Comes).Delay(Stays).With(Ease.InCubic);
        }
    }

    static Column Side(IEnumerable<PvPPlayerData> players, Color ink)
    {
        // Made an array because the number of players sets the size of each face.
        var all = players.ToArray();
        var side = new Column(8);
        foreach (var one in all)
            side.Add(new Column(0)
            {
                new Face(one.avaOff, all.Length == 1 ? 150 : 92, one.countryCode),
                new Label(SyncDataUtil.ShownName(one.name), 26, ink, 230, 38) { Outline = 3, Rich = false },
            });
        return side;
    }
}
