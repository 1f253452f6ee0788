/*
 * Holds one text for each of three features and for each of the levels 1 to 160, with no logic of
 * its own. Fields that nobody has filled are null, so a reader has to expect a level without an
 * address.
 */
namespace Torvane;

/// <summary>The address of the video guide to each feature and each campaign level.</summary>
public class Tutorial
{
    /// <summary>
    /// The number in a name is the level itself, counted from 1 and without leading zeros: level 7
    /// is level_7, level 12 is level_12. Nothing here turns a number into its field, so a caller
    /// has to do that and stay within 1 to 160; a further level needs a field of its own.
    /// </summary>
    public string
        PvPClan, Clan, Endless, level_1, level_2, level_3, level_4, level_5, level_6, level_7, level_8, level_9, level_10, level_11,
        level_12, level_13, level_14, level_15, level_16, level_17, level_18, level_19, level_20, level_21, level_22, level_23, level_24,
        level_25, level_26, level_27, level_28, level_29, level_30, level_31, level_32, level_33, level_34, level_35, level_36, level_37,
        level_38, level_39, level_40, level_41, level_42, level_43, level_44, level_45, level_46, level_47, level_48, level_49, level_50,
        level_51, level_52, level_53, level_54, level_55, level_56, level_57, level_58, level_59, level_60, level_61, level_62, level_63,
        level_64, level_65, level_66, level_67, level_68, level_69, level_70, level_71, level_72, level_73, level_74, level_75, level_76,
        level_77, level_78, level_79, level_80, level_81, level_82, level_83, level_84, level_85, level_86, level_87, level_88, level_89,
        level_90, level_91, level_92, level_93, level_94, level_95, level_96, level_97, level_98, level_99, level_100, level_101,
        level_102, level_103, level_104, level_105, level_106, level_107, level_108, level_109, level_110, level_111, level_112,
        level_113, level_114, level_115, level_116, level_117, level_118, level_119, level_120, level_121, level_122, level_123,
        level_124, level_125, level_126, level_127, level_128, level_129, level_130, level_131, level_132, level_133, level_134,
        level_135, level_136, level_137, level_138, level_139, level_140, level_141, level_142, level_143, level_144, level_145,
        level_146, level_147, level_148, level_149, level_150, level_151, level_152, level_153, level_154, level_155, level_156,
        level_157, level_158, level_159, level_160;
}
