/*
 * Builds a bubble with one cell for each kind of the owner's booster and places it above that
 * cell. BoosterPicker opens it and passes both callbacks: an unlocked kind goes to chosen, which
 * closes the bubble before it chooses, and a press outside goes to closed. A locked kind ends in
 * Refuse, and the bubble stays open.
 */
namespace Torvane;

/// <summary>The kinds of a booster and the units that each one takes, in a bubble over its cell. A press beside it closes it.</summary>
public sealed class BoosterKinds : Sheet
{
    const float CellSize = 116, Gap = 12, Margin = 20;

    public List<ItemCell> cells = [];

    BoosterKinds() { }

    public BoosterKinds(BoosterCell owner, Action<int> chosen, Action closed) : base("Kinds")
    {
        var booster = owner.booster;
        var row = new Row(Gap);
        for (var i = 0; i < booster.kinds.Length; i++)
        {
            // The handler needs its own copy: all would share i, which is past the last kind once
            // the loop ends.
            var kind = i;
            var look = RewardLook.Of(booster.kinds[i]);
            var cell = new ItemCell("gift", booster.IsFree(i) ? "∞" : $"−{booster.Units(i)}", look.Tier, CellSize)
            {
                Locked = !booster.IsUnlocked(i), TakesPresses = true,
            };
            cell.icon.Picture = look.Icon;
            cell.Clicked = () => Press(kind);
            if (i > 0)
                cell.WithTip(BoosterPicker.Describe(booster.kinds[i]).Text);
            cells.Add(cell);
            row.Add(cell);
        }
        // Added before the bubble so that it lies beneath; the bubble takes presses itself, so one
        // between two cells doesn't close it.
        Add(new PressArea(1440, 2560, closed));
        // Three cells give 3 × 128 − 12 + 40 = 412.
        var width = cells.Count * (CellSize + Gap) - Gap + 2 * Margin;
        var bubble = new Image("ui/bubble", width, CellSize + 2 * Margin) { Overhang = 10, TakesPresses = true };
        bubble.Add(row);
        Add(bubble);

        // Over the cell, within the popup.
        var ground = owner.InParents<PopupFrame>();
        var at = ground.Transform.ToLocal(owner.Transform.ToWorld(owner.Rect.Middle));
        // How far the bubble's middle may move sideways. It must not be negative, or Clamp throws:
        // the popup has to be at least 40 wider than the bubble.
        var room = (ground.Rect.Width - width) / 2 - Margin;
        var x = Math.Clamp(at.X, -room, room);
        bubble.At(x, at.Y + (owner.Rect.Height + bubble.Rect.Height) / 2 + Margin);
        // Takes back the shift of the clamp, so the tip still points at the cell: with the cell at
        // 300 and room 274, it sits 26 right of the middle.
        bubble.Add(new Image("ui/bubble-tip").At(at.X - x, -bubble.Rect.Height / 2 - 5));
        bubble.Transform.LocalScale = new(0.7f);
        bubble.Transform.ScaleTo(1, 0.2f).With(Ease.OutBack).Unscaled();

        void Press(int kind)
        {
            if (booster.IsUnlocked(kind))
                chosen(kind);
            else
                Refuse(booster.kinds[kind], cells[kind]);
        }
    }

    /// <summary>The rarest ones come from somewhere that the player may not know.</summary>
    static void Refuse(TypeRewardAll kind, ItemCell cell)
    {
        if (kind is TypeRewardAll.ITEM_BOMB_DRAGONFIRE or TypeRewardAll.ITEM_SHIELD_LA)
        {
            DialogConfirm.Show(Text("msg_locked_booster", BoosterPicker.Describe(kind).Name));
            return;
        }
        // A second press may come in mid-swing; without the reset the padlock would swing from a
        // tilt.
        Tweens.Stop(cell.padlock.Transform);
        cell.padlock.Transform.LocalRotation = 0;
        cell.padlock.Transform.PunchTurn(18, 0.45f, 9).Unscaled();
    }
}
