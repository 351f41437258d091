/*
 * Declares delegate types only. Those in AppDelegate take fixed arguments, while the generic ones
 * below end in a params array, so a caller may leave those arguments out and the target gets an
 * empty array.
 */
using System.Numerics;
using Engine;

namespace LumoCommon.Core.Delegate;

/// <summary>The forms of callbacks that timers and small widgets are given.</summary>
public static class AppDelegate
{
    public delegate void VoidDelegate();
    [Spare] public delegate void BoolDelegate(bool value);
    [Spare] public delegate void FloatDelegate(float value);
    [Spare] public delegate void VectorDelegate(Vector2 value);
    [Spare] public delegate void StringDelegate(string value);
    [Spare] public delegate void ObjectDelegate(Node value);
    [Spare] public delegate void KeyCodeDelegate(string value);
}

public delegate void ActionOptional<in T>(params T[] args);
public delegate void ActionOptional<in T1, in T2>(T1 arg, params T2[] args);
/// <summary>
/// T is both argument and result, so it can't be marked in or out as in the neighbouring delegates.
/// </summary>
public delegate T FuncOptional<T>(params T[] args);
public delegate TResult FuncOptional<in T, out TResult>(params T[] args);
public delegate TResult FuncOptional<in T1, in T2, out TResult>(T1 arg, params T2[] args);
