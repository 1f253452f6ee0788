/*
 * Finds a number by component name, object path and member path, and sets it to its original times
 * a factor taken from the difficulty. FindComponent has to succeed first, as Walk starts from the
 * component it keeps. Scale and ReadOriginal both go through Walk, which gives a member only when
 * the tunable table lists it. The original is kept on the reference, so scaling again starts from
 * it and does not build up.
 */
using System.Reflection;

namespace Torvane;

/// <summary>The numbers that it scales, named by text.</summary>
public partial class WKBossDifficultyController
{
    /// <summary>
    /// All that can be tuned, by what has it. The names come from outside: nothing else is ever written.
    /// </summary>
    static readonly (Type Of, string[] Members)[] tunable =
    [
        (typeof(QorBaseShot),
        [
            nameof(QorBaseShot._BulletNum), nameof(QorBaseShot._BulletSpeed), nameof(QorBaseShot._AccelerationSpeed),
            nameof(QorBaseShot._AccelerationTurn), nameof(QorBaseShot._AutoReleaseTime),
            "_WayNum", "_SpiralWayNum", "_BetweenAngle", "_BetweenDelay", "_NextLineDelay", "_ShiftAngle",
            "_DiffSpeed", "_HomingAngleSpeed", "_WaveSpeed", "_WaveRangeSize", "_HoleSize",
            "_RandomRangeSize", "_RandomSpeedMin", "_RandomSpeedMax", "_RandomDelayMin", "_RandomDelayMax",
        ]),
        (typeof(QorShotCtrl), [nameof(QorShotCtrl.shotDelayMultMult), nameof(QorShotCtrl.globalAfterDelay)]),
        (typeof(QorShotCtrl.ShotInfo), [nameof(QorShotCtrl.ShotInfo._AfterDelay)]),
        (typeof(WKSpin), [nameof(WKSpin.speed)]),
        (typeof(BossMove), [nameof(BossMove.speed)]),
        (typeof(BossMinimove), [nameof(BossMinimove.rotSpeed), nameof(BossMinimove.speedMult)]),
        (typeof(Animator), [nameof(Animator.Speed)]),
    ];

    /// <summary>One number of a component, and how it follows the difficulty.</summary>
    public class VariableReference
    {
        const float DEFAULT_VALUE = -9999;         // not read yet
        const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance;

        public float originalValue = DEFAULT_VALUE;
        public Component component;
        public string componentName, componentPath, variablePath;
        public float strength = 1;
        public float incrementStep;                // above 0 it keeps to multiples of this
        public bool inversed;                      // it shrinks as the difficulty grows

        public bool IsOriginalValueSet => originalValue != DEFAULT_VALUE;

        /// <summary>
        /// The next read takes whatever the component holds then as the original, even a number
        /// already scaled.
        /// </summary>
        public void ResetOriginalValue() => originalValue = DEFAULT_VALUE;

        public bool FindComponent(Transform root)
        {
            if (component != null)
                return true;
            if (string.IsNullOrEmpty(componentName))
                return false;
            var place = string.IsNullOrEmpty(componentPath) ? root : root?.Find(componentPath);
            if (place == null)
            {
                Log.Error($"Cannot find target component {componentName} game object at: {componentPath}");
                return false;
            }
            // The name must equal that of the component's own class; a base class's name finds
            // nothing.
            component = place.Host.Components.FirstOrDefault(part => part.GetType().Name == componentName);
            if (component != null)
                Log.Info($"Found component {componentName} at: {componentPath}");
            return component != null;
        }

        public void ReadOriginal()
        {
            if (!IsOriginalValueSet && Walk() is var (holder, member) && member != null)
                originalValue = Convert.ToSingle(Read(holder, member), System.Globalization.CultureInfo.InvariantCulture);
        }

        /// <summary>
        /// With difficulty 1.5, strength 0.5 and original 8 the factor is 1.25 and the result 10.
        /// Inversed, the factor is 0.8 and the result 6.4, which a step of 0.5 rounds to 6.5.
        /// </summary>
        public void Scale(float difficulty)
        {
            var (holder, member) = Walk();
            if (member == null)
                return;
            // Has to come before the write, or the scaled number would be taken for the original.
            ReadOriginal();
            var factor = (difficulty - 1) * strength + 1;
            if (inversed)
                factor = 1 / factor;
            var scaled = factor * originalValue;
            if (incrementStep > 0)
                scaled = MathF.Round(scaled / incrementStep) * incrementStep;
            // An inversed factor of 0, as with difficulty 0 and strength 1, divides to infinity,
            // and the member then keeps its value.
            if (!float.IsFinite(scaled))
                return;
            // Reflection refuses a float for an int member. The cast to object keeps the int an
            // int, as both branches would otherwise become float.
            object value = TypeOf(member) == typeof(int) ? (object)(int)MathF.Round(scaled) : scaled;
            if (member is FieldInfo field)
                field.SetValue(holder, value);
            else
                ((PropertyInfo)member).SetValue(holder, value);
        }

        /// <summary>Who has the number, and its member; no member where it is none that may be tuned.</summary>
        (object Holder, MemberInfo Member) Walk()
        {
            // For list[2].shot._BulletSpeed it reads list, takes item 2, reads shot, and looks up
            // the last name there without reading it.
            object at = component;
            var names = (variablePath ?? "").Split('.');
            foreach (var name in names[..^1])
            {
                var cut = name.IndexOf('[', StringComparison.Ordinal);
                var member = Find(at, cut < 0 ? name : name[..cut]);
                // A name that is not found is passed over, and the walk goes on from the same
                // holder.
                if (member == null)
                    continue;
                at = Read(at, member);
                // A bad index, one out of range or a value that is no list gives null, which ends
                // the walk with no member.
                if (cut >= 0)
                    at = at is System.Collections.IList list && int.TryParse(name[(cut + 1)..].TrimEnd(']'), out var index) && index >= 0 && index < list.Count
                        ? list[index]
                        : null;
                if (at == null)
                    return default;
            }
            var last = Find(at, names[^1]);
            // The table is checked against the holder at the end of the path, and subclasses of a
            // listed type count too.
            return last != null && TypeOf(last) is var type && (type == typeof(float) || type == typeof(int))
                && Array.Exists(tunable, row => row.Of.IsInstanceOfType(at) && row.Members.Contains(last.Name)) ? (at, last) : default;
        }

        static MemberInfo Find(object holder, string name) => (MemberInfo)holder.GetType().GetField(name, Public) ?? holder.GetType().GetProperty(name, Public);

        static object Read(object holder, MemberInfo member) => member is FieldInfo field ? field.GetValue(holder) : ((PropertyInfo)member).GetValue(holder);

        static Type TypeOf(MemberInfo member) => member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;
    }
}
