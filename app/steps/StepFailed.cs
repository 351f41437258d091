namespace App.Steps;

/// <summary>A step that can't be done, or didn't find what it expects.</summary>
sealed class StepFailed(string message) : Exception(message);
